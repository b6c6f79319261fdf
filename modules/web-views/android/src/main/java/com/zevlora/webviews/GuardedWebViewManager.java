package com.zevlora.webviews;

import android.webkit.WebChromeClient;
import androidx.webkit.ScriptHandler;
import androidx.webkit.WebViewCompat;
import androidx.webkit.WebViewFeature;
import com.facebook.react.bridge.ReadableMap;
import com.facebook.react.uimanager.ThemedReactContext;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewManagerImpl;
import com.reactnativecommunity.webview.RNCWebViewWrapper;
import java.util.Collections;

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

  /** The library's own way races with the scripts of the page; it is left to web views that know no other. */
  @Override
  public void setInjectedJavaScriptBeforeContentLoaded(RNCWebViewWrapper view, String script) {
    if (WebViewFeature.isFeatureSupported(WebViewFeature.DOCUMENT_START_SCRIPT)) {
      ((GuardedWebView) view.getWebView()).setFirstScript(script);
    } else {
      super.setInjectedJavaScriptBeforeContentLoaded(view, script);
    }
  }

  private static final class GuardedWebView extends RNCWebView {
    private ScriptHandler firstScript;

    GuardedWebView(ThemedReactContext context) {
      super(context);
    }

    /** It would run in the page's frames as well. */
    void setFirstScript(String script) {
      if (firstScript != null) firstScript.remove();
      firstScript =
          script == null || script.isEmpty()
              ? null
              : WebViewCompat.addDocumentStartJavaScript(
                  this,
                  "if (window === window.top) (function () {\n" + script + "\n})();",
                  Collections.singleton("*"));
    }

    /** The library sets a new client of its own whenever one of its settings changes. */
    @Override
    public void setWebChromeClient(WebChromeClient client) {
      super.setWebChromeClient(client == null ? null : new DeviceClient(this));
    }
  }
}
