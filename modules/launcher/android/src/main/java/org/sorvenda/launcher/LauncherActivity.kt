package org.sorvenda.launcher

import android.app.Activity
import android.app.ActivityManager
import android.content.ComponentName
import android.content.Intent
import android.os.Bundle

/**
 * What the icon opens. Whoever leaves a sign-in for its code, or a payment for the bank's message, comes back by it,
 * and the app's own page would close all that lies over it. This one only brings it back as it was left.
 */
class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val page = ComponentName(packageName, "$packageName.MainActivity")
    val tasks = (getSystemService(ACTIVITY_SERVICE) as ActivityManager).appTasks
    val running = tasks.find { it.taskInfo.baseIntent.component == page }
    if (running != null) running.moveToFront()
    // The brand is in view already: no second one has to come in.
    else startActivity(Intent().setComponent(page).addFlags(Intent.FLAG_ACTIVITY_NO_ANIMATION))
    finish()
  }
}
