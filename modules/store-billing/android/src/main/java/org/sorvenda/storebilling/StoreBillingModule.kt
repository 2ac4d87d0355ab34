package org.sorvenda.storebilling

import android.content.pm.PackageManager
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Sells through the billing of the app store that this edition is made for. */
class StoreBillingModule : Module() {
  private var store: AppStore? = null

  override fun definition() = ModuleDefinition {
    Name("StoreBilling")

    // False when the store isn't on this phone.
    AsyncFunction("connect") { publicKey: String, promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      disconnect()
      if (isInstalled(context.packageManager)) {
        store = AppStore(context, publicKey).also { it.connect(promise) }
      } else {
        promise.resolve(false)
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("disconnect") {
      disconnect()
    }.runOnQueue(Queues.MAIN)

    // The token that proves the purchase, or null when the buyer left the store without one.
    AsyncFunction("buy") { sku: String, payload: String, priceToken: String?, promise: Promise ->
      val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
      connectedStore().buy(activity, sku, payload, priceToken, promise)
    }.runOnQueue(Queues.MAIN)

    // What this phone's buyer has paid and nobody has used up, each with its payload and token.
    AsyncFunction("listPurchases") { promise: Promise ->
      connectedStore().listPurchases(promise)
    }.runOnQueue(Queues.MAIN)
  }

  private fun disconnect() {
    store?.disconnect()
    store = null
  }

  private fun connectedStore() =
    store ?: throw IllegalStateException("The store is not connected")

  private fun isInstalled(packages: PackageManager) =
    try {
      packages.getPackageInfo(AppStore.PACKAGE, 0)
      true
    } catch (_: PackageManager.NameNotFoundException) {
      false
    }
}

internal fun asRecord(payload: String, token: String) = mapOf("payload" to payload, "token" to token)

internal fun Promise.fail(reason: String?, cause: Throwable? = null) =
  reject("ERR_STORE_BILLING", reason, cause)
