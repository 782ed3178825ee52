package com.parvelmoney.smsretriever

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.content.pm.PackageManager
import android.util.Base64
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.MessageDigest

/** Passes on the messages that carry this app's hash. It needs no permission to read messages. */
class SmsRetrieverModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      val text = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)
      if (text != null) sendEvent("onSms", mapOf("text" to text))
      waitForNext(context)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SmsRetriever")
    Events("onSms")

    OnStartObserving("onSms") {
      ContextCompat.registerReceiver(
        context,
        receiver,
        IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
        SmsRetriever.SEND_PERMISSION,
        null,
        ContextCompat.RECEIVER_EXPORTED
      )
      waitForNext(context)
    }

    OnStopObserving("onSms") {
      context.unregisterReceiver(receiver)
    }

    AsyncFunction("getHashesAsync") {
      @Suppress("DEPRECATION") // the newer call needs Android 9
      val app = context.packageManager.getPackageInfo(context.packageName, PackageManager.GET_SIGNATURES)
      @Suppress("DEPRECATION")
      app.signatures.orEmpty().map { hashOf(it.toCharsString()) }
    }
  }

  /** Google's service stops after one message, and after five minutes without one. */
  private fun waitForNext(context: Context) {
    SmsRetriever.getClient(context).startSmsRetriever()
  }

  /** As Google defines it. */
  private fun hashOf(certificate: String): String {
    val text = "${context.packageName} $certificate"
    val digest = MessageDigest.getInstance("SHA-256").digest(text.toByteArray())
    return Base64.encodeToString(digest.copyOf(9), Base64.NO_PADDING or Base64.NO_WRAP).take(11)
  }
}
