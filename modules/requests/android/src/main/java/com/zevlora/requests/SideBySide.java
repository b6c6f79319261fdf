package com.zevlora.requests;

import okhttp3.Dispatcher;
import okhttp3.OkHttpClient;

/**
 * The network library sends five requests to a host at a time and lets the others wait, without a time-out. All back
 * ends lie behind one host, so a few side questions that hang would hold back a game or a payment.
 */
final class SideBySide {
  private SideBySide() {}

  /** The dispatcher that is there is changed, not replaced: React Native cancels requests through it. */
  static void allow(OkHttpClient.Builder builder) {
    Dispatcher dispatcher = builder.build().dispatcher();
    dispatcher.setMaxRequestsPerHost(dispatcher.getMaxRequests());
  }
}
