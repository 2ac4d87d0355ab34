package org.sorvenda.keyfocus

import android.view.ViewGroup
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Keeps the keys of a Bluetooth keyboard out of a view. What hides it from screen readers doesn't. */
class KeyFocusModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("KeyFocus")

    AsyncFunction("setReachable") { view: ViewGroup, isReachable: Boolean ->
      if (isReachable) {
        view.descendantFocusability = ViewGroup.FOCUS_BEFORE_DESCENDANTS
      } else {
        view.descendantFocusability = ViewGroup.FOCUS_BLOCK_DESCENDANTS
        // Enter would still press what has the focus.
        view.clearFocus()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
