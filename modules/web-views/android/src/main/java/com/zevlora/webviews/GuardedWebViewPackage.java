package com.zevlora.webviews;

import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebViewPackage;
import java.util.Collections;
import java.util.List;

/** The library's web view with clients of our own. The app takes it in place of the library's: see react-native.config.js. */
public final class GuardedWebViewPackage extends RNCWebViewPackage {
  @Override
  public List<ViewManager> createViewManagers(ReactApplicationContext context) {
    return Collections.singletonList(new GuardedWebViewManager());
  }
}
