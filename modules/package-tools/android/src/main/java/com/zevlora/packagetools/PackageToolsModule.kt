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

  @Suppress("DEPRECATION")
  private fun certificatesOf(info: PackageInfo?): Set<String> {
    val signers = (if (KNOWS_SIGNERS) info?.signingInfo?.apkContentsSigners else null) ?: info?.signatures
    return signers.orEmpty().map { Archives.digest(it.toByteArray().inputStream()) }.toSet()
  }

  private companion object {
    val KNOWS_SIGNERS = Build.VERSION.SDK_INT >= Build.VERSION_CODES.P

    /** Android 9 and 10 read the certificates of a file only for whoever asks in the old way too. */
    @Suppress("DEPRECATION")
    val SIGNATURES =
      PackageManager.GET_SIGNATURES or (if (KNOWS_SIGNERS) PackageManager.GET_SIGNING_CERTIFICATES else 0)
  }
}
