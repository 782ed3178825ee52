package com.parvelmoney.smsretriever

import android.content.Context
import android.content.pm.PackageManager
import android.util.Base64
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.MessageDigest

/** Passes on the messages that carry this app's hash. It needs no permission to read messages. */
class SmsRetrieverModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private var receiver: MessageReceiver? = null

  override fun definition() = ModuleDefinition {
    Name("SmsRetriever")
    Events("onSms")

    OnStartObserving("onSms") {
      receiver = MessageReceiver(context) { sendEvent("onSms", mapOf("text" to it)) }
    }

    OnStopObserving("onSms") {
      stopListening()
    }

    // When the app's code is reloaded, nothing stops observing, and a message would then end the app.
    OnDestroy {
      stopListening()
    }

    AsyncFunction("getHashesAsync") {
      hashes()
    }
  }

  private fun stopListening() {
    receiver?.stop()
    receiver = null
  }

  @Suppress("DEPRECATION") // what replaces this needs Android 9
  private fun hashes(): List<String> {
    val app = context.packageManager.getPackageInfo(context.packageName, PackageManager.GET_SIGNATURES)
    return app.signatures.orEmpty().map { hashOf(it.toCharsString()) }
  }

  /** As Google defines it. */
  private fun hashOf(certificate: String): String {
    val text = "${context.packageName} $certificate"
    val digest = MessageDigest.getInstance("SHA-256").digest(text.toByteArray())
    return Base64.encodeToString(digest.copyOf(9), Base64.NO_PADDING or Base64.NO_WRAP).take(11)
  }
}
