package org.sorvenda.calls

import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.io.InterruptedIOException
import java.net.InetAddress
import java.net.InetSocketAddress
import java.net.Proxy
import java.util.concurrent.ConcurrentHashMap
import java.util.concurrent.TimeUnit
import okhttp3.Call
import okhttp3.Connection
import okhttp3.Dns
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.Response
import okhttp3.internal.connection.RealCall
import okhttp3.internal.connection.RealConnection
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

/** What the app's calls and pictures come through. React Native's own client never gives up what is dead. */
fun createCallClient(): OkHttpClient {
  val connections = Connections()
  return OkHttpClientProvider.createClientBuilder()
    .dns(Addresses)
    .eventListenerFactory { Attempts() }
    // Then the host's next address is tried, while those who give it 8 s still have some of them left.
    .connectTimeout(6, TimeUnit.SECONDS)
    .addInterceptor { call ->
      connections.prepare(isChange = call.request().method != "GET")
      val isRead = call.request().body == null
      // As long as the app waits for a reply. What is sent may take its time.
      (if (isRead) call.withReadTimeout(30, TimeUnit.SECONDS) else call).proceed(call.request())
    }
    .addNetworkInterceptor { call -> send(call, connections) }
    .build()
}

private fun send(call: Interceptor.Chain, connections: Connections): Response {
  val connection = call.connection() as RealConnection
  val address: InetAddress? = connection.route().socketAddress.address
  val start = System.currentTimeMillis()
  connections.noteCall(connection)
  try {
    return call.proceed(call.request()).also {
      connections.noteReply(connection)
      address?.let(Addresses::noteReply)
    }
  } catch (error: IOException) {
    // A connection that was silent so long may be dead, as after a tunnel: the next call gets another one.
    // A picture that is scrolled away has waited for less, and leaves it to the next.
    if (isLongAgo(start)) {
      connection.noNewExchanges = true
      address?.let { Addresses.noteFailure(it, start) }
    }
    val wasRefused = error is ConnectionShutdownException ||
      (error as? StreamResetException)?.errorCode == ErrorCode.REFUSED_STREAM
    if (call.request().method == "GET" || wasRefused) throw error
    // What changes something may have arrived, and would be sent again after any other error.
    throw InterruptedIOException(error.message).initCause(error)
  }
}

private fun isLongAgo(start: Long) = System.currentTimeMillis() - start > 5_000

/** Below it rank the addresses that have never taken a connection. */
private const val DEAD = Long.MIN_VALUE / 2

/**
 * Which of a host's addresses comes first: the one that answered last, then those that nobody has tried, then the one
 * that failed longest ago, and at the end those that never took a connection: no call waits for them again.
 */
private object Addresses : Dns {
  private val ranks = ConcurrentHashMap<InetAddress, Long>()

  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedByDescending { ranks[it] ?: 0 }

  fun noteConnection(address: InetAddress) {
    ranks.compute(address) { _, rank -> if (rank == null || rank < DEAD) 0 else rank }
  }

  fun noteReply(address: InetAddress) {
    ranks[address] = System.currentTimeMillis()
  }

  fun noteFailure(address: InetAddress, start: Long) {
    val now = System.currentTimeMillis()
    ranks.compute(address) { _, rank ->
      when {
        rank == null || rank < DEAD -> DEAD - now
        // Others have heard from it meanwhile.
        rank > start -> rank
        else -> -now
      }
    }
  }
}

/** The connections that a call tries to get, one after the other. */
private class Attempts : EventListener() {
  private var address: InetAddress? = null
  private var start = 0L

  override fun connectStart(call: Call, inetSocketAddress: InetSocketAddress, proxy: Proxy) {
    address = inetSocketAddress.address
    start = System.currentTimeMillis()
  }

  /** It is alive, though the handshake may take longer than the call can wait. */
  override fun secureConnectStart(call: Call) {
    address?.let(Addresses::noteConnection)
  }

  override fun connectFailed(
    call: Call,
    inetSocketAddress: InetSocketAddress,
    proxy: Proxy,
    protocol: Protocol?,
    ioe: IOException,
  ) {
    if (isLongAgo(start)) address?.let { Addresses.noteFailure(it, start) }
  }

  override fun connectionReleased(call: Call, connection: Connection) {
    // OkHttp itself would put an address last whose first call failed or was given up, behind the dead ones.
    (call as RealCall).client.routeDatabase.connected(connection.route())
  }
}

/**
 * How long each connection surely lives. On one that has died unnoticed a change is lost, and nobody can tell whether
 * it arrived. One dies so at rest, which this clock counts while the phone sleeps, too.
 */
private class Connections {
  private val aliveUntil = ConcurrentHashMap<RealConnection, Long>()

  /** A change gets a new connection in place of one that may be dead. */
  fun prepare(isChange: Boolean) {
    val now = System.currentTimeMillis()
    for ((connection, end) in aliveUntil) {
      // Further ahead it is only where the clock was set back.
      if (isChange && end - now !in 0..10_000) connection.noNewExchanges = true
      if (connection.noNewExchanges) aliveUntil.remove(connection)
    }
  }

  /** One that leaves a call waiting may be dead, too. */
  fun noteCall(connection: RealConnection) {
    aliveUntil.merge(connection, System.currentTimeMillis() + 3_000, ::minOf)
  }

  /** Many servers close one that isn't HTTP/2 after 5 s, and OkHttp looks for that only after 10. */
  fun noteReply(connection: RealConnection) {
    val rest = if (connection.protocol() == Protocol.HTTP_2) 10_000 else 4_000
    aliveUntil[connection] = System.currentTimeMillis() + rest
  }
}
