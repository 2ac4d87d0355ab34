package org.sorvenda.keystore

import android.security.keystore.KeyGenParameterSpec
import android.security.keystore.KeyProperties
import android.util.Base64
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.KeyStore
import java.security.KeyStoreException
import javax.crypto.Cipher
import javax.crypto.KeyGenerator
import javax.crypto.spec.GCMParameterSpec

private const val PROVIDER = "AndroidKeyStore"
private const val CIPHER = "AES/GCM/NoPadding"
private const val TAG_BITS = 128
private const val OWN_KEYS = "sorvenda-"

/**
 * Seals texts with keys that never leave the phone's keystore. A keystore fails for moments, most of all
 * after the phone has started, and then denies that it has a key: nothing is ever removed or replaced for that.
 */
class KeystoreModule : Module() {
  /** Opened anew each time: after a crash of the system's service the former one stays dead. */
  private val keyStore: KeyStore
    get() = KeyStore.getInstance(PROVIDER).apply { load(null) }

  override fun definition() = ModuleDefinition {
    Name("Keystore")

    Function("seal") { text: String ->
      try {
        patiently { seal(text, findNewestKey() ?: makeKey()) }
      } catch (error: Exception) {
        // An update of the system can spoil the keys from before it.
        seal(text, makeKey())
      }
    }

    Function("unseal") { sealed: String ->
      val (key, iv, content) = sealed.split(' ')
      patiently { unseal(key, decode(iv), decode(content)) }
    }
  }

  private fun seal(text: String, key: String): String {
    val cipher = Cipher.getInstance(CIPHER)
    cipher.init(Cipher.ENCRYPT_MODE, keyStore.getKey(key, null))
    val content = cipher.doFinal(text.toByteArray())
    return "$key ${encode(cipher.iv)} ${encode(content)}"
  }

  private fun unseal(key: String, iv: ByteArray, content: ByteArray): String {
    val secretKey = keyStore.getKey(key, null) ?: throw KeyStoreException("The key is missing")
    val cipher = Cipher.getInstance(CIPHER)
    cipher.init(Cipher.DECRYPT_MODE, secretKey, GCMParameterSpec(TAG_BITS, iv))
    return String(cipher.doFinal(content))
  }

  private fun findNewestKey() =
    keyStore.aliases().toList().filter { it.startsWith(OWN_KEYS) }.maxOrNull()

  private fun makeKey(): String {
    val name = "$OWN_KEYS${System.currentTimeMillis()}"
    val purposes = KeyProperties.PURPOSE_ENCRYPT or KeyProperties.PURPOSE_DECRYPT
    val generator = KeyGenerator.getInstance(KeyProperties.KEY_ALGORITHM_AES, PROVIDER)
    generator.init(
      KeyGenParameterSpec.Builder(name, purposes)
        .setBlockModes(KeyProperties.BLOCK_MODE_GCM)
        .setEncryptionPaddings(KeyProperties.ENCRYPTION_PADDING_NONE)
        .setKeySize(256)
        .build()
    )
    generator.generateKey()
    return name
  }
}

/** Whoever asks waits, as the first screen does for the token. */
private fun <Result> patiently(work: () -> Result): Result {
  for (pause in listOf(50L, 100L, 200L, 400L, 800L)) {
    try {
      return work()
    } catch (error: Exception) {
      Thread.sleep(pause)
    }
  }
  return work()
}

private fun encode(bytes: ByteArray) = Base64.encodeToString(bytes, Base64.NO_WRAP)
private fun decode(text: String) = Base64.decode(text, Base64.NO_WRAP)
