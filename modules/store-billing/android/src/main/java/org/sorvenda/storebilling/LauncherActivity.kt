package org.sorvenda.storebilling

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * What the icon of a store's edition opens. Whoever leaves a payment for the bank's message comes back by it, and
 * the app's own page would close the store's that lies over it. This one only ends, and all is as it was left.
 */
class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (isTaskRoot) startActivity(Intent().setClassName(this, "$packageName.MainActivity"))
    finish()
  }
}
