package com.vantoro.app;

import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;

/** Leaves the system's text size to the page's styles, as the web view would also enlarge text that has no room to grow. */
@CapacitorPlugin(name = "TextSize")
public class TextSizePlugin extends Plugin {

  @Override
  public void load() {
    getBridge().getWebView().getSettings().setTextZoom(100);
  }

  @PluginMethod
  public void get(PluginCall call) {
    call.resolve(new JSObject().put("scale", (double) getContext().getResources().getConfiguration().fontScale));
  }
}
