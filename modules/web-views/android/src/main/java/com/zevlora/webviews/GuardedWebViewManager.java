package com.zevlora.webviews;

import android.os.Handler;
import android.os.Looper;
import android.webkit.WebChromeClient;
import androidx.webkit.ScriptHandler;
import androidx.webkit.WebMessageCompat;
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
    RNCWebViewWrapper view = library.createViewInstance(context, new GuardedWebView(context));
    // The library saves whatever a page offers among the player's files, unasked. A false update of the app would do there.
    view.getWebView().setDownloadListener(null);
    return view;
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

    /**
     * In the library's listener, a message that is no text ends the app. A web view too old to name the frame that speaks
     * is not listened to, because there any frame passes for the page around it.
     */
    @Override
    protected void createRNCWebViewBridge(RNCWebView view) {
      boolean namesSpeaker = WebViewFeature.isFeatureSupported(WebViewFeature.WEB_MESSAGE_LISTENER);
      if (bridgeListener != null || !namesSpeaker) return;
      bridgeListener =
          (page, message, origin, isMainFrame, reply) -> {
            if (message.getType() == WebMessageCompat.TYPE_STRING) onMessage(message.getData(), origin.toString());
          };
      WebViewCompat.addWebMessageListener(
          this, JAVASCRIPT_INTERFACE, Collections.singleton("*"), bridgeListener);
    }

    /**
     * The library hands a page's messages on through here. A screen that another covers is out of the window, where
     * Android would keep them until it is back; but the cashier page has to close the provider's page above it.
     */
    @Override
    public boolean post(Runnable action) {
      return isAttachedToWindow() ? super.post(action) : new Handler(Looper.getMainLooper()).post(action);
    }

    /** The library sets a new client of its own whenever one of its settings changes. */
    @Override
    public void setWebChromeClient(WebChromeClient client) {
      super.setWebChromeClient(client == null ? null : new DeviceClient(this));
    }
  }
}
