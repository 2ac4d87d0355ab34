package org.sorvenda.storebilling

import android.app.Activity
import android.content.Context
import expo.modules.kotlin.Promise
import ir.myket.billingclient.IabHelper

internal class AppStore(context: Context, publicKey: String) {
  private val helper = IabHelper(context, publicKey)

  fun connect(promise: Promise) =
    helper.startSetup { result ->
      if (result.isSuccess) promise.resolve(true) else promise.fail(result.message)
    }

  fun disconnect() = helper.dispose()

  /** This store knows its prices by itself. */
  fun buy(activity: Activity, sku: String, payload: String, priceToken: String?, promise: Promise) =
    helper.launchPurchaseFlow(
      activity,
      sku,
      { result, purchase ->
        when {
          result.isSuccess -> promise.resolve(purchase.token)
          result.response in CANCELED -> promise.resolve(null)
          else -> promise.fail(result.message)
        }
      },
      payload
    )

  fun listPurchases(promise: Promise) =
    helper.queryInventoryAsync(false) { result, inventory ->
      if (result.isSuccess) {
        promise.resolve(inventory.allPurchases.map { asRecord(it.developerPayload, it.token) })
      } else {
        promise.fail(result.message)
      }
    }

  companion object {
    const val PACKAGE = "ir.mservices.market"
    private val CANCELED = setOf(
      IabHelper.BILLING_RESPONSE_RESULT_USER_CANCELED,
      IabHelper.IABHELPER_USER_CANCELLED
    )
  }
}
