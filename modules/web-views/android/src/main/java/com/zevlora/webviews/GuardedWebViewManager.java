package com.zevlora.webviews;

import android.webkit.WebChromeClient;
import com.facebook.react.bridge.ReadableMap;
import com.facebook.react.uimanager.ThemedReactContext;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewManagerImpl;
import com.reactnativecommunity.webview.RNCWebViewWrapper;

final class GuardedWebViewManager extends RNCWebViewManager {
  private final RNCWebViewManagerImpl library = new RNCWebViewManagerImpl(true);

  @Override
  protected RNCWebViewWrapper createViewInstance(ThemedReactContext context) {
    return library.createViewInstance(context, new GuardedWebView(context));
  }

  @Override
  protected void addEventEmitters(ThemedReactContext context, RNCWebViewWrapper view) {
    view.getWebView().setWebViewClient(new PageClient());
  }

  @Override
  public void setNewSource(RNCWebViewWrapper view, ReadableMap source) {
    PageClient client = (PageClient) view.getWebView().getRNCWebViewClient();
    if (client != null) client.expect(source);
    super.setNewSource(view, source);
  }

  private static final class GuardedWebView extends RNCWebView {
    GuardedWebView(ThemedReactContext context) {
      super(context);
    }

    /** The library sets a new client of its own whenever one of its settings changes. */
    @Override
    public void setWebChromeClient(WebChromeClient client) {
      super.setWebChromeClient(client == null ? null : new DeviceClient(this));
    }
  }
}
