package com.vantoro.app;

import android.content.Context;
import android.location.LocationManager;
import android.os.CancellationSignal;
import androidx.core.content.ContextCompat;
import androidx.core.location.LocationManagerCompat;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;

/** Finds the phone by the networks around it. Unlike GPS, this needs only the permission for the approximate position. */
@CapacitorPlugin(name = "NetworkPosition")
public class NetworkPositionPlugin extends Plugin {

  @PluginMethod
  public void get(PluginCall call) {
    try {
      LocationManagerCompat.getCurrentLocation(
        (LocationManager) getContext().getSystemService(Context.LOCATION_SERVICE),
        LocationManager.NETWORK_PROVIDER,
        (CancellationSignal) null,
        ContextCompat.getMainExecutor(getContext()),
        place -> {
          if (place == null) call.reject("unavailable");
          else call.resolve(new JSObject().put("latitude", place.getLatitude()).put("longitude", place.getLongitude()));
        }
      );
    } catch (SecurityException | IllegalArgumentException fault) {
      call.reject(fault.getMessage(), fault);
    }
  }
}
