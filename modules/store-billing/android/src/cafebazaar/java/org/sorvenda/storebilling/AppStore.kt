package org.sorvenda.storebilling

import android.app.Activity
import android.content.Context
import androidx.activity.ComponentActivity
import expo.modules.kotlin.Promise
import ir.cafebazaar.poolakey.Connection
import ir.cafebazaar.poolakey.Payment
import ir.cafebazaar.poolakey.config.PaymentConfiguration
import ir.cafebazaar.poolakey.config.SecurityCheck
import ir.cafebazaar.poolakey.request.PurchaseRequest

internal class AppStore(context: Context, publicKey: String) {
  private val payment = Payment(context, PaymentConfiguration(SecurityCheck.Enable(publicKey)))
  private var connection: Connection? = null

  fun connect(promise: Promise) {
    connection = payment.connect {
      connectionSucceed { promise.resolve(true) }
      // Its name tells that the store can't sell here.
      connectionFailed { promise.fail(it.toString(), it) }
    }
  }

  fun disconnect() {
    connection?.disconnect()
  }

  fun buy(activity: Activity, sku: String, payload: String, priceToken: String?, promise: Promise) {
    val registry = (activity as ComponentActivity).activityResultRegistry
    payment.purchaseProduct(registry, PurchaseRequest(sku, payload, priceToken)) {
      purchaseSucceed { promise.resolve(it.purchaseToken) }
      purchaseCanceled { promise.resolve(null) }
      purchaseFailed { promise.fail(it.message, it) }
      failedToBeginFlow { promise.fail(it.message, it) }
    }
  }

  fun listPurchases(promise: Promise) =
    payment.getPurchasedProducts {
      querySucceed { found -> promise.resolve(found.map { asRecord(it.payload, it.purchaseToken) }) }
      queryFailed { promise.fail(it.message, it) }
    }

  companion object {
    const val PACKAGE = "com.farsitel.bazaar"
  }
}
