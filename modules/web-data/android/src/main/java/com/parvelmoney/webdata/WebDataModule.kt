package com.parvelmoney.webdata

import android.content.Context
import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    OnCreate {
      appContext.reactContext?.let { deletePhotos(it) }
    }

    // Web views may only be used on the main thread.
    AsyncFunction("clearAllAsync") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      // React Native's HTTP client caches responses here. Earlier versions of the app let it.
      File(context.cacheDir, "http-cache").deleteRecursively()
      deletePhotos(context)
      try {
        clearWebViews(context) { promise.resolve(null) }
      } catch (error: RuntimeException) {
        promise.resolve(null) // this phone has no web views, or they are switched off
      }
    }.runOnQueue(Queues.MAIN)
  }

  /** Web views never delete the photos of documents that users take for a page. */
  private fun deletePhotos(context: Context) {
    context.getExternalFilesDir(null)?.listFiles()?.forEach { if (it.isFile) it.delete() }
  }

  private fun clearWebViews(context: Context, done: () -> Unit) {
    WebStorage.getInstance().deleteAllData()
    // Any web view clears the cache that they all share.
    val webView = WebView(context)
    webView.clearCache(true)
    webView.destroy()
    // Requests keep their cookies here, too.
    CookieManager.getInstance().removeAllCookies { done() }
  }
}
