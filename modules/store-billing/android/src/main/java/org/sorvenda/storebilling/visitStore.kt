package org.sorvenda.storebilling

import android.content.Context
import android.content.pm.PackageManager
import kotlinx.coroutines.Deferred
import kotlinx.coroutines.withTimeout

private const val PATIENCE_MS = 10_000L

/**
 * Asks the store of this edition; null when the phone has none. Each question has a connection of its own,
 * which ends with the answer: a phone may end the store at any time, and one question never cuts off another.
 */
internal suspend fun <Answer> visitStore(
  context: Context,
  publicKey: String,
  ask: suspend (AppStore) -> Answer
): Answer? {
  if (!hasStore(context.packageManager)) return null
  val binding = StoreBinding(context)
  val store = AppStore(binding, publicKey)
  try {
    awaitSoon(store.connect())
    return ask(store)
  } finally {
    store.disconnect()
    binding.end()
  }
}

/** A store may never answer. */
internal suspend fun <Answer> awaitSoon(answer: Deferred<Answer>): Answer =
  withTimeout(PATIENCE_MS) { answer.await() }

private fun hasStore(packages: PackageManager) =
  try {
    packages.getApplicationInfo(AppStore.PACKAGE, 0).enabled
  } catch (_: PackageManager.NameNotFoundException) {
    false
  }

internal fun asRecord(payload: String, token: String) = mapOf("payload" to payload, "token" to token)
