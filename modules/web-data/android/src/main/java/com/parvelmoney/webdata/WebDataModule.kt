package com.parvelmoney.webdata

import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    // Web views may only be used on the main thread.
    AsyncFunction<Unit>("clearAllAsync") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      WebStorage.getInstance().deleteAllData()
      // Any web view clears the cache that they all share.
      val webView = WebView(context)
      webView.clearCache(true)
      webView.destroy()
      // React Native's HTTP client caches responses here. Earlier versions of the app let it.
      File(context.cacheDir, "http-cache").deleteRecursively()
    }.runOnQueue(Queues.MAIN)
  }
}
