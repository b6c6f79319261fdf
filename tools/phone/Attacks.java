package com.zevlora.webviews;

import android.net.Uri;
import android.webkit.HttpAuthHandler;
import android.webkit.PermissionRequest;
import androidx.webkit.WebMessageCompat;
import androidx.webkit.WebViewCompat;
import androidx.webkit.WebViewFeature;
import com.facebook.react.bridge.ReadableMap;
import com.facebook.react.modules.network.NetworkingModule;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewClient;
import com.reactnativecommunity.webview.RNCWebViewWrapper;
import com.zevlora.requests.RequestsModule;
import java.util.ArrayList;
import java.util.Collections;
import java.util.List;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/** Does to modules/ what a hostile page or a bad line would, and names what gets through. */
public final class Attacks {
  private static final String HOME = "https://casino.example";
  private static final String ELSEWHERE = "https://refused.example";

  private static final GuardedWebViewManager manager = new GuardedWebViewManager();
  private static final List<String> successes = new ArrayList<>();

  public static void main(String[] args) throws Exception {
    RNCWebViewWrapper wrapper = open();
    RNCWebView view = wrapper.getWebView();
    expect(view.downloads == null, "a page saves files on the phone");
    expect(!isGranted(view, ELSEWHERE), "a page of any website gets the camera");
    expect(isGranted(view, HOME), "the page that checks documents gets no camera");

    RNCWebViewClient client = view.getRNCWebViewClient();
    expect(!isLoggedIn(view, "refused.example"), "any host is given the login of the website");
    expect(isLoggedIn(view, "casino.example"), "the website is not given its login");

    client.onPageStarted(view, HOME + "/cashier", null);
    client.shouldOverrideUrlLoading(view, HOME + "/cashier/card");
    client.onPageStarted(view, HOME + "/cashier/card", null);
    expect(!view.isStopped, "a page that the app has let go is stopped");
    client.onPageStarted(view, ELSEWHERE, null);
    expect(view.isStopped, "a form leads the page anywhere");

    manager.setInjectedJavaScriptBeforeContentLoaded(wrapper, "tell()");
    expect(WebViewCompat.firstScript.startsWith("if (window === window.top)"), "frames run the app's first script");

    view.setMessagingEnabled(true);
    try {
      post(view, new WebMessageCompat(null));
    } catch (IllegalStateException end) {
      successes.add("a message that is no text ends the app");
    }
    post(view, new WebMessageCompat("hello"));
    expect(view.heard.equals("hello from " + ELSEWHERE), "messages do not say who has sent them");
    view.isCovered = true;
    post(view, new WebMessageCompat("close"));
    expect(view.heard.contains("close"), "a page under another screen is not heard");

    WebViewFeature.isNew = false;
    RNCWebView old = open().getWebView();
    old.setMessagingEnabled(true);
    expect(!old.hearsAnyFrame, "on an old phone, a frame speaks for its page");

    expect(isSentOnce(), "a withdrawal is sent again when the line breaks");
    OkHttpClient.Builder requests = new OkHttpClient.Builder();
    NetworkingModule.custom.apply(requests);
    expect(requests.shared.perHost > 30, "side questions that hang keep a payment from being sent");

    if (successes.isEmpty()) return;
    System.err.println("What the phone should prevent: " + String.join("; ", successes) + ".");
    System.exit(1);
  }

  private static void expect(boolean holds, String success) {
    if (!holds) successes.add(success);
  }

  private static RNCWebViewWrapper open() {
    RNCWebViewWrapper view = manager.createViewInstance(null);
    manager.addEventEmitters(null, view);
    manager.setNewSource(
        view,
        new ReadableMap() {
          @Override
          public boolean hasKey(String name) {
            return true;
          }

          @Override
          public String getString(String name) {
            return HOME + "/cashier";
          }
        });
    return view;
  }

  private static boolean isGranted(RNCWebView view, String origin) {
    DeviceClient.captureOrigins = Collections.singletonList(HOME);
    PermissionRequest request =
        new PermissionRequest() {
          @Override
          public Uri getOrigin() {
            return Uri.parse(origin + "/");
          }

          @Override
          public String[] getResources() {
            return new String[] {RESOURCE_VIDEO_CAPTURE};
          }

          @Override
          public void deny() {}
        };
    view.getWebChromeClient().onPermissionRequest(request);
    return request.isGranted;
  }

  private static boolean isLoggedIn(RNCWebView view, String host) {
    HttpAuthHandler handler = new HttpAuthHandler();
    view.getRNCWebViewClient().onReceivedHttpAuthRequest(view, handler, host, "");
    return handler.isAnswered;
  }

  private static void post(RNCWebView view, WebMessageCompat message) {
    WebViewCompat.listener.onPostMessage(view, message, Uri.parse(ELSEWHERE), false, null);
  }

  private static boolean isSentOnce() throws Exception {
    new RequestsModule().definition();
    OkHttpClient.Builder client = new OkHttpClient.Builder();
    NetworkingModule.custom.apply(client);
    Request[] sent = new Request[1];
    client.interceptor.intercept(
        new Interceptor.Chain() {
          @Override
          public Request request() {
            return new Request(new Withdrawal());
          }

          @Override
          public Response proceed(Request request) {
            sent[0] = request;
            return null;
          }
        });
    return sent[0].body().isOneShot();
  }

  private static final class Withdrawal extends RequestBody {
    @Override
    public MediaType contentType() {
      return null;
    }

    @Override
    public void writeTo(BufferedSink sink) {}
  }
}
