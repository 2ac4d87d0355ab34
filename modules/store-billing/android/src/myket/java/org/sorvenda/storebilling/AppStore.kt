package org.sorvenda.storebilling

import android.app.Activity
import android.content.Context
import ir.myket.billingclient.IabHelper
import ir.myket.billingclient.util.IabResult
import kotlinx.coroutines.CompletableDeferred
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.Deferred
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.async

internal class AppStore(context: Context, publicKey: String) {
  private val helper = IabHelper(context, publicKey)

  fun connect(): Deferred<Unit> {
    val answer = CompletableDeferred<Unit>()
    helper.startSetup { result ->
      if (result.isSuccess) answer.complete(Unit) else answer.completeExceptionally(asError(result))
    }
    return answer
  }

  fun disconnect() = helper.dispose()

  /** This store knows its prices by itself. */
  fun buy(activity: Activity, sku: String, payload: String, priceToken: String?): CompletableDeferred<String?> {
    val answer = CompletableDeferred<String?>()
    helper.launchPurchaseFlow(
      activity,
      sku,
      { result, purchase ->
        when {
          result.isSuccess -> answer.complete(purchase.token)
          result.response in CANCELED -> answer.complete(null)
          else -> answer.completeExceptionally(asError(result))
        }
      },
      payload
    )
    return answer
  }

  /** Not in the library's own thread: what fails there ends the app. */
  fun listPurchases(): Deferred<List<Map<String, String>>> =
    CoroutineScope(Dispatchers.IO).async {
      helper.queryInventory(false, null).allPurchases.map { asRecord(it.developerPayload, it.token) }
    }

  private fun asError(result: IabResult) = IllegalStateException(result.message)

  companion object {
    const val PACKAGE = "ir.mservices.market"
    private val CANCELED = setOf(
      IabHelper.BILLING_RESPONSE_RESULT_USER_CANCELED,
      IabHelper.IABHELPER_USER_CANCELLED
    )
  }
}
