package com.parvelmoney.clipboardcleaner

import android.content.ClipData
import android.content.ClipboardManager
import android.os.Build
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class ClipboardCleanerModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ClipboardCleaner")

    AsyncFunction("clearAsync") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val clipboard = context.getSystemService(ClipboardManager::class.java)
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) {
        clipboard.clearPrimaryClip()
      } else {
        clipboard.setPrimaryClip(ClipData.newPlainText(null, ""))
      }
    }
  }
}
