package com.vantoro.app;

import android.content.Intent;
import android.os.Bundle;
import androidx.activity.EdgeToEdge;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

  @Override
  public void onCreate(Bundle savedInstanceState) {
    if (savedInstanceState != null || isFromRecentApps()) forgetLaunch();
    registerPlugin(InstallerPlugin.class);
    registerPlugin(NetworkPositionPlugin.class);
    registerPlugin(TextSizePlugin.class);
    super.onCreate(savedInstanceState);
    EdgeToEdge.enable(this);
  }

  private boolean isFromRecentApps() {
    return (getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
  }

  /** Android passes the original link or push message again when it restores the app. */
  private void forgetLaunch() {
    setIntent(new Intent(this, MainActivity.class));
  }
}
