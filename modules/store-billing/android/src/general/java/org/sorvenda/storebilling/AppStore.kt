package org.sorvenda.storebilling

import android.app.Activity
import android.content.Context
import expo.modules.kotlin.Promise

/** The general edition is sold in no store. */
@Suppress("UNUSED_PARAMETER")
internal class AppStore(context: Context, publicKey: String) {
  fun connect(promise: Promise) = promise.resolve(false)

  fun disconnect() {}

  fun buy(activity: Activity, sku: String, payload: String, priceToken: String?, promise: Promise) =
    promise.resolve(null)

  fun listPurchases(promise: Promise) = promise.resolve(emptyList<Any>())

  companion object {
    const val PACKAGE = ""
  }
}
