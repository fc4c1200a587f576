package cn.mivora.network

import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * The HTTP client repeats a request whose connection breaks, though the service may have carried
 * it out. A body like this it sends only once, and still tries a host's other addresses.
 */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}

/** Holds for whatever the app's script sends from now on. */
fun sendBodiesOnce() =
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder()
      .addInterceptor { chain ->
        val request = chain.request()
        val body = request.body?.let(::SentOnce)
        chain.proceed(request.newBuilder().method(request.method, body).build())
      }
      .build()
  }
