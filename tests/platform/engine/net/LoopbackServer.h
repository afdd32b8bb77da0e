/*
 * Serves fixed answers over loopback from a thread of its own, which runs from the constructor to
 * the destructor. The thread accepts a connection, reads and records the request, and then either
 * answers and closes it or sets it aside open. The test's thread reads the record under a lock.
 */
#pragma once

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <map>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

/// A web server inside the test: answers each path with the bytes given for it, one connection at a time. A
/// path without an answer keeps its caller waiting.
class LoopbackServer {
public:
    explicit LoopbackServer(std::map<std::string, std::string> answers)
        : m_answers(std::move(answers)), m_socket(socket(AF_INET, SOCK_STREAM, 0)) {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t length = sizeof address;
        // Port 0 lets the system pick a free one; getsockname then tells which.
        bind(m_socket, reinterpret_cast<sockaddr*>(&address), length);
        getsockname(m_socket, reinterpret_cast<sockaddr*>(&address), &length);
        m_port = ntohs(address.sin_port);
        listen(m_socket, 16);
        m_thread = std::thread([this] { serve(); });
    }

    ~LoopbackServer() {
        shutdown(m_socket, SHUT_RDWR);  // ends `accept`
        // The thread must be over before the socket is closed and before m_waiting is read, which
        // has no lock.
        m_thread.join();
        close(m_socket);
        for (int connection : m_waiting) close(connection);
    }

    std::string url(const std::string& path) const {
        return "http://127.0.0.1:" + std::to_string(m_port) + path;
    }

    /// Everything that was asked, headers included.
    std::vector<std::string> requests() {
        const std::lock_guard lock(m_mutex);
        return m_requests;
    }

private:
    void serve() {
        int connection = 0;
        while ((connection = accept(m_socket, nullptr, nullptr)) >= 0) {
            const std::string request = readRequest(connection);
            // From GET /a HTTP/1.1 this cuts the two characters between the spaces.
            const size_t start = request.find(' ') + 1;
            const auto answer = m_answers.find(request.substr(start, request.find(' ', start) - start));
            if (answer == m_answers.end()) {
                m_waiting.push_back(connection);
            } else {
                // Without MSG_NOSIGNAL, a client that has already gone could end the whole test
                // with SIGPIPE.
                send(connection, answer->second.data(), answer->second.size(), MSG_NOSIGNAL);
                close(connection);
            }
        }
    }

    std::string readRequest(int connection) {
        std::string request;
        char buffer[4096];
        ssize_t length = 0;
        // A request may come in pieces; its head is complete at the blank line. Zero or less from
        // recv ends the reading early.
        while (request.find("\r\n\r\n") == std::string::npos &&
               (length = recv(connection, buffer, sizeof buffer, 0)) > 0) {
            request.append(buffer, static_cast<size_t>(length));
        }
        // Locked after the reading, so a slow client does not hold up requests().
        const std::lock_guard lock(m_mutex);
        m_requests.push_back(request);
        return request;
    }

    std::map<std::string, std::string> m_answers;
    int m_socket;
    int m_port = 0;
    std::vector<int> m_waiting;
    std::mutex m_mutex;
    std::vector<std::string> m_requests;
    std::thread m_thread;
};
