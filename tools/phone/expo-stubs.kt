package expo.modules.kotlin.modules

import expo.modules.kotlin.functions.AsyncFunctionComponent

@Suppress("UNUSED_PARAMETER")
class ModuleDefinitionBuilder {
  fun Name(name: String) = Unit
  fun OnCreate(body: () -> Unit) = body()
  fun <R, A> Function(name: String, body: (A) -> R) = Unit
  fun AsyncFunction(name: String, body: () -> Any?) = AsyncFunctionComponent()
  fun <R, A> AsyncFunction(name: String, body: (A) -> R) = AsyncFunctionComponent()
  fun <R, A, B> AsyncFunction(name: String, body: (A, B) -> R) = AsyncFunctionComponent()
}

fun Module.ModuleDefinition(block: ModuleDefinitionBuilder.() -> Unit): ModuleDefinitionData {
  ModuleDefinitionBuilder().block()
  return ModuleDefinitionData()
}
