package org.sorvenda.webview

import android.webkit.WebSettings
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The system's web view is an app of its own, which may be old, switched off or just being renewed. */
class WebViewModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SystemWebView")

    // Fails where a view would end the app.
    AsyncFunction("getUserAgent") {
      WebSettings.getDefaultUserAgent(appContext.reactContext ?: throw Exceptions.ReactContextLost())
    }
  }
}
