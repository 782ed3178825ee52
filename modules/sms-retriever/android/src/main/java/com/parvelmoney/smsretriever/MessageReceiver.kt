package com.parvelmoney.smsretriever

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.os.Handler
import android.os.Looper
import android.os.SystemClock
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever

private const val FOUND_AGAIN_MS = 1000L
private const val PAUSE_MS = 5000L

/** Listens until it is stopped. */
internal class MessageReceiver(
  private val appContext: Context,
  private val onMessage: (String) -> Unit
) : BroadcastReceiver() {
  private val mainThread = Handler(Looper.getMainLooper())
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
    mainThread.removeCallbacksAndMessages(null)
    appContext.unregisterReceiver(this)
  }

  /** Without a message, the service has given up after five minutes. */
  override fun onReceive(context: Context, intent: Intent) {
    val message = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)
    val hasJustStarted = SystemClock.elapsedRealtime() - startTime < FOUND_AGAIN_MS
    if (message != null && message == lastMessage && hasJustStarted) {
      // It may find the same one at every start. Without a pause that would go on without an end, but if
      // it stayed stopped, the code of a later message would not fill itself in.
      mainThread.postDelayed({ waitForNext() }, PAUSE_MS)
      return
    }
    if (message != null) {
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
