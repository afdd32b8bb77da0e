#pragma once

#include <Poco/Net/ServerSocket.h>
#include <Poco/Net/SocketAddress.h>
#include <Poco/Net/StreamSocket.h>

#include <atomic>
#include <functional>
#include <string>
#include <thread>

/// A server on a free port of this machine. It calls `treat` for every connection, one at a time. An
/// exception in `treat`, for instance because the client has hung up, only ends that connection.
class LoopbackServer {
public:
    using Connection = Poco::Net::StreamSocket;

    explicit LoopbackServer(std::function<void(Connection&)> treat)
        : m_socket(Poco::Net::SocketAddress("127.0.0.1", 0)),
          m_thread([this, treat](const std::stop_token& stop) {
              while (!stop.stop_requested()) {
                  try {
                      if (!m_socket.poll({0, 20'000}, Poco::Net::Socket::SELECT_READ)) continue;
                      Connection connection = m_socket.acceptConnection();
                      ++connections;
                      const std::stop_callback atTheEnd(stop, [&] { hangUp(connection); });
                      treat(connection);
                  } catch (const std::exception&) {
                  }
              }
          }) {}

    int port() const { return m_socket.address().port(); }
    std::string url(const std::string& path = {}) const {
        return "http://127.0.0.1:" + std::to_string(port()) + path;
    }

    /// Reads exactly `length` bytes. Throws when the connection ends before.
    static std::string read(Connection& connection, int length) {
        std::string bytes(length, 0);
        for (int got = 0; got < length;) {
            const int count = connection.receiveBytes(bytes.data() + got, length - got);
            if (count <= 0) throw std::runtime_error("closed");
            got += count;
        }
        return bytes;
    }

    /// The head of an HTTP request.
    static std::string readHead(Connection& connection) {
        std::string head;
        while (!head.ends_with("\r\n\r\n")) head += read(connection, 1);
        return head;
    }

    static void write(Connection& connection, const std::string& bytes) {
        connection.sendBytes(bytes.data(), static_cast<int>(bytes.size()));
    }
    static void writePage(Connection& connection, const std::string& content) {
        write(connection, "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(content.size()) +
                              "\r\nConnection: close\r\n\r\n" + content);
    }

    std::atomic<int> connections = 0;

private:
    /// Ends a `treat` that waits for more bytes.
    static void hangUp(Connection& connection) {
        try {
            connection.shutdownReceive();
        } catch (const std::exception&) {
            // The other side was faster.
        }
    }

    Poco::Net::ServerSocket m_socket;
    std::jthread m_thread;  // the last field: it uses the others
};
