package com.zevlora.webviews;

import android.graphics.Bitmap;
import android.net.Uri;
import android.webkit.HttpAuthHandler;
import android.webkit.WebView;
import com.facebook.react.bridge.ReadableMap;
import com.reactnativecommunity.webview.RNCWebViewClient;

/** Decides where a page may go and which host is given the login that the app holds for its page. */
final class PageClient extends RNCWebViewClient {
  private String host;
  /** The address that the page was last let go to; null until the page that the app has asked for starts. */
  private String agreed;

  void expect(ReadableMap source) {
    String address = source != null && source.hasKey("uri") ? source.getString("uri") : null;
    host = address == null ? null : Uri.parse(address).getHost();
    agreed = null;
  }

  @Override
  public boolean shouldOverrideUrlLoading(WebView view, String url) {
    agreed = url;
    return super.shouldOverrideUrlLoading(view, url);
  }

  /** Android asks about links and redirects, but not about forms that are posted: those are asked about here. */
  @Override
  public void onPageStarted(WebView view, String url, Bitmap icon) {
    boolean isNews = agreed != null && !agreed.equals(url);
    agreed = url;
    if (isNews && shouldOverrideUrlLoading(view, url)) view.stopLoading();
    else super.onPageStarted(view, url, icon);
  }

  /** A login that was refused once is not tried again. */
  @Override
  public void onReceivedHttpAuthRequest(WebView view, HttpAuthHandler handler, String asking, String realm) {
    if (asking.equalsIgnoreCase(host) && handler.useHttpAuthUsernamePassword()) {
      super.onReceivedHttpAuthRequest(view, handler, asking, realm);
    } else {
      handler.cancel();
    }
  }
}
