package org.sorvenda.smsreader

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Reads the SMS messages that Google Play services finds addressed to this app. */
class SmsReaderModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SmsReader")

    // The text of the next message, or null when none came in five minutes.
    AsyncFunction("readMessage") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      SmsRetriever.getClient(context).startSmsRetriever()
        .addOnSuccessListener {
          ContextCompat.registerReceiver(
            context,
            MessageReceiver(promise),
            IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
            // What keeps other apps from sending one.
            SmsRetriever.SEND_PERMISSION,
            null,
            ContextCompat.RECEIVER_EXPORTED
          )
        }
        .addOnFailureListener { promise.reject("ERR_SMS_READER", it.message, it) }
    }
  }
}

private class MessageReceiver(private val promise: Promise) : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    context.unregisterReceiver(this)
    promise.resolve(intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE))
  }
}
