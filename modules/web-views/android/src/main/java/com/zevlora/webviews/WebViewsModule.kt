package com.zevlora.webviews

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What concerns all web views of the app at once. */
class WebViewsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebViews")

    Function("allowCapture") { origins: List<String> ->
      DeviceClient.captureOrigins = origins
    }

    AsyncFunction("clearData") {
      CookieManager.getInstance().removeAllCookies(null)
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
