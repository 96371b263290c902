package com.orvanta.kivo.downloads

import android.app.DownloadManager
import android.content.Context
import android.net.Uri
import android.os.Environment
import java.io.File
import java.io.IOException
import kotlinx.coroutines.delay

private const val POLL_MS = 500L

/** Has the system fetch a file into the public download folder, and returns once it is there. */
internal suspend fun download(context: Context, url: String, name: String, type: String, description: String) {
  val manager = context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager
  val id = manager.enqueue(
    DownloadManager.Request(Uri.parse(url))
      .setTitle(name)
      .setDescription(description)
      .setMimeType(type)
      .setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED)
      .setDestinationInExternalPublicDir(Environment.DIRECTORY_DOWNLOADS, File(name).name)
  )

  while (true) {
    when (manager.statusOf(id)) {
      DownloadManager.STATUS_SUCCESSFUL -> return
      DownloadManager.STATUS_FAILED, null -> throw IOException("The download did not finish")
      else -> delay(POLL_MS)
    }
  }
}

/** Null once the user has cancelled it. */
private fun DownloadManager.statusOf(id: Long): Int? =
  query(DownloadManager.Query().setFilterById(id))?.use { row ->
    if (row.moveToFirst()) row.getInt(row.getColumnIndexOrThrow(DownloadManager.COLUMN_STATUS)) else null
  }
