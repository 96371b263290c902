package com.orvanta.kivo.downloads

import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class DownloadManagerModule : Module() {
  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("DownloadManager")

    AsyncFunction("download") Coroutine { url: String, name: String, type: String, description: String ->
      download(context, url, name, type, description)
    }
  }
}
