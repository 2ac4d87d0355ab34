package org.sorvenda.storebilling

import android.app.Activity
import android.content.Context
import androidx.activity.ComponentActivity
import ir.cafebazaar.poolakey.Connection
import ir.cafebazaar.poolakey.Payment
import ir.cafebazaar.poolakey.config.PaymentConfiguration
import ir.cafebazaar.poolakey.config.SecurityCheck
import ir.cafebazaar.poolakey.request.PurchaseRequest
import kotlinx.coroutines.CompletableDeferred
import kotlinx.coroutines.Deferred

internal class AppStore(context: Context, publicKey: String) {
  private val payment = Payment(context, PaymentConfiguration(SecurityCheck.Enable(publicKey)))
  private var connection: Connection? = null

  fun connect(): Deferred<Unit> {
    val answer = CompletableDeferred<Unit>()
    connection = payment.connect {
      connectionSucceed { answer.complete(Unit) }
      connectionFailed { answer.completeExceptionally(it) }
    }
    return answer
  }

  fun disconnect() {
    connection?.disconnect()
  }

  fun buy(activity: Activity, sku: String, payload: String, priceToken: String?): CompletableDeferred<String?> {
    val answer = CompletableDeferred<String?>()
    val registry = (activity as ComponentActivity).activityResultRegistry
    payment.purchaseProduct(registry, PurchaseRequest(sku, payload, priceToken)) {
      purchaseSucceed { answer.complete(it.purchaseToken) }
      purchaseCanceled { answer.complete(null) }
      purchaseFailed { answer.completeExceptionally(it) }
      failedToBeginFlow { answer.completeExceptionally(it) }
    }
    return answer
  }

  fun listPurchases(): Deferred<List<Map<String, String>>> {
    val answer = CompletableDeferred<List<Map<String, String>>>()
    payment.getPurchasedProducts {
      querySucceed { found -> answer.complete(found.map { asRecord(it.payload, it.purchaseToken) }) }
      queryFailed { answer.completeExceptionally(it) }
    }
    return answer
  }

  companion object {
    const val PACKAGE = "com.farsitel.bazaar"
  }
}
