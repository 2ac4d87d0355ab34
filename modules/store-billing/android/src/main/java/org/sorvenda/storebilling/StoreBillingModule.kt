package org.sorvenda.storebilling

import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.CompletableDeferred
import kotlinx.coroutines.launch

/** Sells through the billing of the app store that this edition is made for. */
class StoreBillingModule : Module() {
  private var purchase: CompletableDeferred<String?>? = null
  private var isInFront = true

  override fun definition() = ModuleDefinition {
    Name("StoreBilling")

    // Whether the store sells on this phone.
    AsyncFunction("isReady").Coroutine { publicKey: String ->
      visitStore(publicKey) { true } ?: false
    }.runOnQueue(Queues.MAIN)

    // The token that proves the purchase, or null when the buyer came back without one.
    AsyncFunction("buy").Coroutine { publicKey: String, sku: String, payload: String, priceToken: String? ->
      visitStore(publicKey) { store ->
        val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
        store.buy(activity, sku, payload, priceToken).also { purchase = it }.await()
      }
    }.runOnQueue(Queues.MAIN)

    // What this phone's buyer has paid and nobody has used up, each with its payload and token.
    AsyncFunction("listPurchases").Coroutine { publicKey: String ->
      visitStore(publicKey) { store -> awaitSoon(store.listPurchases()) }.orEmpty()
    }.runOnQueue(Queues.MAIN)

    // A store answers before this page is back. It never does when its own page was closed for a link, or
    // when the phone has made this one anew.
    OnActivityEntersForeground {
      isInFront = true
      // Android 9 wakes this page for an instant also where the store's comes back above it.
      appContext.mainQueue.launch { if (isInFront) purchase?.complete(null) }
    }

    OnActivityEntersBackground {
      isInFront = false
    }
  }

  private suspend fun <Answer> visitStore(publicKey: String, ask: suspend (AppStore) -> Answer) =
    visitStore(appContext.reactContext ?: throw Exceptions.ReactContextLost(), publicKey, ask)
}
