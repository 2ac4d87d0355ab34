package org.sorvenda.launcher

import android.app.Activity
import android.app.ActivityManager
import android.content.ComponentName
import android.content.Intent
import android.os.Bundle

/**
 * What the icon opens. Whoever leaves a sign-in for its code, or a payment for the bank's message, comes back by it,
 * and the app's own page would close all that lies over it. This one only starts the app, or ends on top of it.
 */
class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (isTaskRoot) openApp()
    finish()
  }

  private fun openApp() {
    val page = ComponentName(packageName, "$packageName.AppActivity")
    // Up to Android 10 the system doesn't find the app where it runs already.
    val tasks = (getSystemService(ACTIVITY_SERVICE) as ActivityManager).appTasks
    val running = tasks.find { it.taskInfo.baseIntent.component == page }
    if (running != null) running.moveToFront()
    // The brand is in view already: no second one has to come in.
    else startActivity(Intent().setComponent(page).addFlags(Intent.FLAG_ACTIVITY_NO_ANIMATION))
  }
}
