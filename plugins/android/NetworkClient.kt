package cn.mivora.shell

import android.os.SystemClock
import android.util.Log
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.Dispatcher
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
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

private fun sendOnce(chain: Interceptor.Chain): Response {
  val request = chain.request()
  val body = request.body?.let(::SentOnce)
  return chain.proceed(request.newBuilder().method(request.method, body).build())
}

/**
 * The script's side drops a failure that comes while it still starts the request, and waits for good.
 * Of its own faults the client also tells whoever asked, but then throws them again, which ends the app.
 */
private fun failSlowly(chain: Interceptor.Chain): Response =
  try {
    chain.proceed(chain.request())
  } catch (failure: Throwable) {
    SystemClock.sleep(100)
    throw failure as? IOException ?: IOException(failure)
  }

/**
 * Expo's `fetch` takes an answer that breaks off for a whole one, and a fault while it reads one ends the
 * app. So it gets an answer once all of it is here. Pictures go to a reader that knows how to fail.
 */
private fun receiveWhole(chain: Interceptor.Chain): Response {
  val response = chain.proceed(chain.request())
  val body = response.body
  if (body?.contentType()?.type != "image") body?.source()?.request(Long.MAX_VALUE)
  return response
}

/** Pings only watch HTTP/2, and a fault may end them. Else nothing would fail whose server falls silent. */
private fun readInTime(chain: Interceptor.Chain): Response {
  val request = chain.request()
  val seconds = if (request.method == "GET") 30 else 120
  return chain.withReadTimeout(seconds, SECONDS).proceed(request)
}

/** A fault on a thread of the client's own ends that thread alone, not the whole app. */
internal fun outliveNetworkFaults() {
  val endApp = Thread.getDefaultUncaughtExceptionHandler()
  Thread.setDefaultUncaughtExceptionHandler { thread, fault ->
    if (thread.name.startsWith("OkHttp ")) Log.e("NetworkClient", thread.name, fault)
    else endApp?.uncaughtException(thread, fault)
  }
}

/** Holds for whatever the app's script sends from now on. */
internal fun setUpNetworkClient() =
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder()
      // Without a limit a host whose first address is dead is never reached by its second.
      .connectTimeout(8, SECONDS)
      // Else new requests go into a connection that died silently, until the system notices.
      .pingInterval(10, SECONDS)
      // A screen asks for more than the five at a time that are usual.
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = 32 })
      .addInterceptor { chain -> failSlowly(chain) }
      .addInterceptor { chain -> receiveWhole(chain) }
      .addInterceptor { chain -> sendOnce(chain) }
      .addInterceptor { chain -> readInTime(chain) }
      .addNetworkInterceptor { chain ->
        // Behind a full buffer the ping waits too long on a slow line, and each photo's upload would fail.
        chain.connection()?.socket()?.sendBufferSize = 128 * 1024
        chain.proceed(chain.request())
      }
      .build()
  }
