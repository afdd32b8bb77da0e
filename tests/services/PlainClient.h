#pragma once

#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <sys/socket.h>
#include <unistd.h>

#include <string>

#include "tests/services/Wire.h"

/// A client of the services that knows sockets, and nothing of the game's code.
class PlainClient {
public:
    explicit PlainClient(uint16_t port) : m_socket(socket(AF_INET, SOCK_STREAM, 0)) {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        address.sin_port = htons(port);
        if (connect(m_socket, reinterpret_cast<sockaddr*>(&address), sizeof address) != 0)
            ADD_FAILURE() << "no connection to port " << port;
        wait(20'000'000);
    }
    ~PlainClient() { close(m_socket); }
    PlainClient(const PlainClient&) = delete;
    PlainClient& operator=(const PlainClient&) = delete;

    void send(const std::string& bytes) {
        if (::send(m_socket, bytes.data(), bytes.size(), MSG_NOSIGNAL) != static_cast<ssize_t>(bytes.size()))
            ADD_FAILURE() << "the server doesn't take it";
    }

    /// Waits for `size` bytes. Returns fewer when the server hangs up before.
    std::string receive(size_t size) {
        std::string bytes(size, '\0');
        const ssize_t received = recv(m_socket, bytes.data(), size, MSG_WAITALL);
        bytes.resize(received > 0 ? static_cast<size_t>(received) : 0);
        return bytes;
    }
    std::string receiveAll() {
        std::string all;
        for (std::string part; !(part = receive(64 * 1024)).empty();) all += part;
        return all;
    }

    /// Whether nothing comes for a while, and the connection stays.
    bool isKeptWaiting() {
        wait(100'000);
        char byte = 0;
        const bool nothing = recv(m_socket, &byte, 1, 0) < 0;
        wait(20'000'000);
        return nothing;
    }

    /// One request to the game's server. Returns the reply without its length; nothing when there is none.
    std::string ask(const std::string& request) {
        send(withLength(request));
        const std::string length = receive(4);
        return length.size() < 4 ? "" : receive(static_cast<size_t>(Wire(length).number(4)));
    }

    static std::string withLength(const std::string& bytes) {
        std::string length(4, '\0');
        for (size_t i = 0; i < 4; i++) length[i] = static_cast<char>(bytes.size() >> (24 - 8 * i));
        return length + bytes;
    }

private:
    void wait(long microseconds) {
        const timeval time{microseconds / 1'000'000, microseconds % 1'000'000};
        setsockopt(m_socket, SOL_SOCKET, SO_RCVTIMEO, &time, sizeof time);
    }

    int m_socket;
};

/// The whole answer to a GET, headers included.
inline std::string getPage(uint16_t port, const std::string& target, const std::string& header = "") {
    PlainClient client(port);
    client.send("GET " + target + " HTTP/1.1\r\nHost: 127.0.0.1\r\n" + header + "\r\n");
    return client.receiveAll();
}

inline std::string bodyOf(const std::string& page) {
    const size_t headers = page.find("\r\n\r\n");
    return headers == std::string::npos ? "no page" : page.substr(headers + 4);
}
