package org.sorvenda.devicestorage

import android.app.DownloadManager
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.net.Uri
import android.os.Environment
import androidx.core.content.ContextCompat
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

class SystemDownload : Record {
  @Field val url: String = ""
  @Field val fileName: String = ""
  @Field val mimeType: String = ""
  @Field val description: String = ""
  @Field val userAgent: String = ""
}

/** Folders outside of the app's own, and the system's download manager, which fills one of them. */
class DeviceStorageModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("DeviceStorage")

    Function("getExternalFolder") {
      context.getExternalFilesDir(null)?.let { Uri.fromFile(it).toString() }
    }

    Function("getDownloadsFolder") {
      Uri.fromFile(downloadsFolder()).toString()
    }

    // Ends with the address of the saved file, or null when it was cancelled in its notification.
    AsyncFunction("download") { download: SystemDownload, promise: Promise ->
      val manager = context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager
      val request = DownloadManager.Request(Uri.parse(download.url))
        .setTitle(download.fileName)
        .setDescription(download.description)
        .setMimeType(download.mimeType)
        .addRequestHeader("User-Agent", download.userAgent)
        .setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED)
        // It becomes part of an address, which a "#" would cut.
        .setDestinationInExternalPublicDir(
          Environment.DIRECTORY_DOWNLOADS,
          Uri.encode(download.fileName)
        )
      // Else galleries don't show it; from Android 10 on they do by themselves.
      @Suppress("DEPRECATION")
      request.allowScanningByMediaScanner()
      // Registered first: a small file may be there at once.
      val receiver = CompletionReceiver(manager, promise)
      ContextCompat.registerReceiver(
        context,
        receiver,
        IntentFilter(DownloadManager.ACTION_DOWNLOAD_COMPLETE),
        // It comes from the download manager, which is an app of its own.
        ContextCompat.RECEIVER_EXPORTED
      )
      try {
        receiver.downloadId = manager.enqueue(request)
      } catch (error: Exception) {
        context.unregisterReceiver(receiver)
        throw error
      }
    }
  }

  @Suppress("DEPRECATION")
  private fun downloadsFolder() =
    Environment.getExternalStoragePublicDirectory(Environment.DIRECTORY_DOWNLOADS)
}

private class CompletionReceiver(
  private val manager: DownloadManager,
  private val promise: Promise
) : BroadcastReceiver() {
  var downloadId = -1L

  override fun onReceive(context: Context, intent: Intent) {
    if (intent.getLongExtra(DownloadManager.EXTRA_DOWNLOAD_ID, -1L) != downloadId) return
    context.unregisterReceiver(this)
    manager.query(DownloadManager.Query().setFilterById(downloadId)).use { rows ->
      if (!rows.moveToFirst()) return promise.resolve(null)
      when (rows.getInt(rows.getColumnIndexOrThrow(DownloadManager.COLUMN_STATUS))) {
        DownloadManager.STATUS_SUCCESSFUL ->
          promise.resolve(rows.getString(rows.getColumnIndexOrThrow(DownloadManager.COLUMN_LOCAL_URI)))
        DownloadManager.STATUS_FAILED -> {
          val reason = rows.getInt(rows.getColumnIndexOrThrow(DownloadManager.COLUMN_REASON))
          promise.reject("ERR_DOWNLOAD", "Download failed with status $reason", null)
        }
        // It is about to be removed.
        else -> promise.resolve(null)
      }
    }
  }
}
