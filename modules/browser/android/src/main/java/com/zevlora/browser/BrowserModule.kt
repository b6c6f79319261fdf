package com.zevlora.browser

import android.content.Intent
import android.net.Uri
import android.os.Bundle
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The phone hands pages of the operator's website to this app, which claims them. Here they go to the browser. */
class BrowserModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Browser")

    AsyncFunction("open") { address: String ->
      val page = Intent(Intent.ACTION_VIEW, Uri.parse(address))
      page.selector = ANY_PAGE
      page.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      context.startActivity(page)
    }

    // The activity outlives the scripts, and would hand its link or its push message to the next ones again.
    AsyncFunction("forgetLink") {
      appContext.currentActivity?.intent?.setData(null)?.replaceExtras(Bundle())
      Unit
    }
  }

  private companion object {
    /** It names no website, so that only whoever opens them all answers. */
    val ANY_PAGE: Intent =
      Intent(Intent.ACTION_VIEW, Uri.fromParts("http", "", null)).addCategory(Intent.CATEGORY_BROWSABLE)
  }
}
