package com.zevlora.webviews;

import android.graphics.Bitmap;
import android.webkit.PermissionRequest;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import java.util.Arrays;
import java.util.Collections;
import java.util.List;

/** Gives the camera and the microphone only to pages of the origins that the app has named. */
final class DeviceClient extends RNCWebChromeClient {
  static volatile List<String> captureOrigins = Collections.emptyList();

  DeviceClient(RNCWebView view) {
    super(view);
  }

  @Override
  public void onPermissionRequest(PermissionRequest request) {
    List<String> wanted = Arrays.asList(request.getResources());
    boolean isCapture =
        wanted.contains(PermissionRequest.RESOURCE_VIDEO_CAPTURE)
            || wanted.contains(PermissionRequest.RESOURCE_AUDIO_CAPTURE);
    String origin = request.getOrigin().toString().replaceFirst("/$", "");
    if (isCapture && !captureOrigins.contains(origin)) request.deny();
    else super.onPermissionRequest(request);
  }

  /** Without a picture of its own, a video that has none ends the app on some phones. */
  @Override
  public Bitmap getDefaultVideoPoster() {
    return Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888);
  }
}
