package com.parvelmoney.smsretriever

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.os.SystemClock
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever

/** Listens until it is stopped. */
internal class MessageReceiver(
  private val appContext: Context,
  private val onMessage: (String) -> Unit
) : BroadcastReceiver() {
  private var lastMessage: String? = null
  private var startTime = 0L

  init {
    ContextCompat.registerReceiver(
      appContext,
      this,
      IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
      SmsRetriever.SEND_PERMISSION,
      null,
      ContextCompat.RECEIVER_EXPORTED // the sender is Google's service
    )
    waitForNext()
  }

  fun stop() {
    appContext.unregisterReceiver(this)
  }

  /** Without a message, the service has given up after five minutes. */
  override fun onReceive(context: Context, intent: Intent) {
    val message = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)
    if (message != null) {
      // Found again as soon as the service was restarted: it would go on for ever.
      if (message == lastMessage && SystemClock.elapsedRealtime() - startTime < 1000) return
      lastMessage = message
      onMessage(message)
    }
    waitForNext()
  }

  /** The service stops after each message. */
  private fun waitForNext() {
    startTime = SystemClock.elapsedRealtime()
    SmsRetriever.getClient(appContext).startSmsRetriever()
  }
}
