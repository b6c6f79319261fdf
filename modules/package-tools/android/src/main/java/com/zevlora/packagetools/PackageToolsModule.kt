package com.zevlora.packagetools

import android.content.pm.PackageInfo
import android.content.pm.PackageManager
import android.net.Uri
import android.os.Build
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** What the app needs to look into a package before it hands it to the phone's installer. Files are given as addresses. */
class PackageToolsModule : Module() {
  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PackageTools")

    AsyncFunction("pack") { folder: String, archive: String ->
      Archives.pack(fileOf(folder), fileOf(archive))
    }

    AsyncFunction("unpack") { archive: String, folder: String ->
      Archives.unpack(fileOf(archive), fileOf(folder))
    }

    AsyncFunction("digest") { file: String ->
      fileOf(file).inputStream().use { Archives.digest(it) }
    }

    AsyncFunction("hasOwnCertificates") { file: String ->
      val packages = context.packageManager
      val own = certificatesOf(packages.getPackageInfo(context.packageName, SIGNATURES))
      val others = certificatesOf(packages.getPackageArchiveInfo(fileOf(file).path, SIGNATURES))
      own.isNotEmpty() && own == others
    }
  }

  private fun fileOf(address: String) = File(requireNotNull(Uri.parse(address).path))

  private fun certificatesOf(info: PackageInfo?): Set<String> {
    val signers =
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) info?.signingInfo?.apkContentsSigners
      else @Suppress("DEPRECATION") info?.signatures
    return signers.orEmpty().map { Archives.digest(it.toByteArray().inputStream()) }.toSet()
  }

  private companion object {
    @Suppress("DEPRECATION")
    val SIGNATURES =
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) PackageManager.GET_SIGNING_CERTIFICATES
      else PackageManager.GET_SIGNATURES
  }
}
