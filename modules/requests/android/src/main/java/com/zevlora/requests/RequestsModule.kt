package com.zevlora.requests

import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Has nothing to call: it sets how the phone sends what the app asks for. */
class RequestsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Requests")

    OnCreate {
      NetworkingModule.setCustomClientBuilder(CustomClientBuilder {
        it.addInterceptor(SendOnce())
        SideBySide.allow(it)
      })
    }
  }
}
