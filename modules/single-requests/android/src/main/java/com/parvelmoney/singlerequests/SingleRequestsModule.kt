package com.parvelmoney.singlerequests

import com.facebook.react.modules.network.NetworkingModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * When a connection breaks before the answer, OkHttp sends the request again by itself, and the app only hears
 * the second answer. An order would be placed twice, or seem refused. It now fails, as on iPhones, and the app
 * asks what has become of it.
 */
class SingleRequestsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SingleRequests")

    OnCreate {
      NetworkingModule.setCustomClientBuilder { builder ->
        builder.addInterceptor { sendOnce(it, builder) }
      }
    }
  }
}

/** The time limit of what orders or pays: NO_TIMEOUT in src/http/noTimeout.ts. */
private val NO_TIMEOUT = TimeUnit.DAYS.toNanos(1)

private fun sendOnce(chain: Interceptor.Chain, builder: OkHttpClient.Builder): Response {
  val request = chain.request()
  val body = request.body
  if (body == null || chain.call().timeout().timeoutNanos() < NO_TIMEOUT) return chain.proceed(request)
  // The server may have closed an idle connection, which often shows only once a request is lost on it.
  builder.build().connectionPool.evictAll()
  return chain.proceed(request.newBuilder().method(request.method, SingleBody(body)).build())
}

private class SingleBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
