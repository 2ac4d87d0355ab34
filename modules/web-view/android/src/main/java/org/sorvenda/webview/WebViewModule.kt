package org.sorvenda.webview

import android.view.ViewGroup
import android.webkit.CookieManager
import android.webkit.WebSettings
import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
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

    // Else a page fills the phone's Downloads without a question.
    AsyncFunction("refuseDownloads") { tag: Int ->
      val frame = appContext.findView<ViewGroup>(tag)
      (frame?.getChildAt(0) as? WebView)?.setDownloadListener(null)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("forgetVisits") {
      CookieManager.getInstance().removeAllCookies(null)
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
