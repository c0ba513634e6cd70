package app.qevlora

import android.content.Context
import com.facebook.react.modules.network.CustomClientBuilder
import com.facebook.react.modules.network.NetworkingModule
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import java.net.SocketTimeoutException
import java.util.concurrent.Executors
import java.util.concurrent.TimeUnit
import okhttp3.Cache
import okhttp3.Call
import okhttp3.Connection
import okhttp3.ConnectionPool
import okhttp3.Dispatcher
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okio.BufferedSink

/** Every client of React Native and its modules is made here. */
fun setUpHttpClients(context: Context) {
  // no two caches may stand in one folder: the clients share it
  val cache = Cache(File(context.cacheDir, "http-cache"), 10L * 1024 * 1024)
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder()
      .cache(cache)
      // of its own accord it sends five requests at a time to a server: those that hang would hold up all others
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = 20 })
      // a connection that has died in silence is used until a request on it has timed out
      .readTimeout(30, TimeUnit.SECONDS)
      .addInterceptor(sendOnce)
      .addNetworkInterceptor(noteRedirect)
      .eventListener(closeStale)
      .build()
  }
  NetworkingModule.setCustomClientBuilder(LeaveSilentConnections)
}

/**
 * For the app's own requests. The app asks again after five seconds of silence, by then on a new connection: the old
 * one may have died. A ping would end slow ones, too, as its answer waits behind all that is on its way.
 */
private object LeaveSilentConnections : CustomClientBuilder {
  private class Connections {
    val pool = ConnectionPool()
    @Volatile var areSilent = false
  }

  private val clock = Executors.newSingleThreadScheduledExecutor()
  private var connections = Connections()

  override fun apply(builder: OkHttpClient.Builder) {
    if (connections.areSilent) connections = Connections()
    val own = connections
    // counts from when there is a connection: on a slow line it takes seconds to make one
    builder.connectionPool(own.pool).addNetworkInterceptor { chain ->
      val silence = clock.schedule({ own.areSilent = true }, 4, TimeUnit.SECONDS)
      try {
        chain.proceed(chain.request()).also { own.areSilent = false }
      } finally {
        silence.cancel(false)
      }
    }
  }
}

/**
 * A body that goes out once, unless a server sends it elsewhere: it may have arrived although its answer got lost, or
 * told of a failure. OkHttp would send it again unasked; the app looks for it first.
 */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  var isRedirected = false

  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun isOneShot() = !isRedirected

  override fun writeTo(sink: BufferedSink) {
    isRedirected = false
    body.writeTo(sink)
  }
}

private val sendOnce = Interceptor { chain ->
  val request = chain.request()
  val once = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
  chain.proceed(once ?: request)
}

private val noteRedirect = Interceptor { chain ->
  val request = chain.request()
  chain.proceed(request).also { (request.body as? SentOnce)?.isRedirected = it.isRedirect }
}

/** For what is sent once: OkHttp looks only after ten idle seconds whether the server has closed a connection. */
private val closeStale = object : EventListener() {
  override fun connectionAcquired(call: Call, connection: Connection) {
    if (call.request().body == null || connection.protocol() != Protocol.HTTP_1_1) return
    val socket = connection.socket()
    val end = runCatching {
      socket.soTimeout = 1
      socket.getInputStream().read()
    }
    if (end.exceptionOrNull() !is SocketTimeoutException) socket.close()
  }
}
