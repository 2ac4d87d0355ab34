package org.sorvenda.storebilling

import android.app.Activity
import android.content.Context
import kotlinx.coroutines.CompletableDeferred
import kotlinx.coroutines.Deferred

/** The general edition is sold in no store: nobody gets to ask this one. */
@Suppress("UNUSED_PARAMETER")
internal class AppStore(context: Context, publicKey: String) {
  fun connect(): Deferred<Unit> = CompletableDeferred(Unit)

  fun disconnect() {}

  fun buy(activity: Activity, sku: String, payload: String, priceToken: String?) =
    CompletableDeferred<String?>(null)

  fun listPurchases(): Deferred<List<Map<String, String>>> = CompletableDeferred(emptyList())

  companion object {
    const val PACKAGE = ""
  }
}
