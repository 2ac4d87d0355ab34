package org.sorvenda.storebilling

import android.content.ComponentName
import android.content.Context
import android.content.ContextWrapper
import android.content.Intent
import android.content.ServiceConnection
import android.os.IBinder

/**
 * What a store's library binds its service through. It isn't told when the phone ends the service: one library
 * forgets its purchase then, the other ends the app. What it asks of a lost service fails in good order.
 */
internal class StoreBinding(context: Context) : ContextWrapper(context) {
  private val bound = mutableMapOf<ServiceConnection, ServiceConnection>()

  override fun getApplicationContext() = this

  override fun bindService(service: Intent, connection: ServiceConnection, flags: Int): Boolean {
    val own = object : ServiceConnection {
      override fun onServiceConnected(name: ComponentName?, binder: IBinder?) =
        connection.onServiceConnected(name, binder)

      // Else the phone would start the service anew, and the library would begin from the start.
      override fun onServiceDisconnected(name: ComponentName?) = unbindService(connection)
    }
    bound[connection] = own
    return super.bindService(service, own, flags)
  }

  override fun unbindService(connection: ServiceConnection) {
    bound.remove(connection)?.let { super.unbindService(it) }
  }

  /** Libraries leave behind what was never connected. */
  fun end() = bound.keys.toList().forEach(::unbindService)
}
