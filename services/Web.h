#pragma once

#include <Poco/Net/StreamSocket.h>

#include <filesystem>
#include <string>

#include "services/Game.h"

namespace services {

/// All that goes over HTTP:
///
///     /e/h?REQUEST           requests of the game, before the login
///     /res/check?rv=VERSION  what brings these resources up to date
///     /patch/ARCHIVE         those archives, whole or in part
///     /test/FILE             what lies directly in the package's folder for tests, likewise
///     /notice.html           the announcement
class Web {
public:
    struct Folders {
        std::filesystem::path sources;
        std::filesystem::path world;  ///< Packed from them.
    };
    Web(Folders folders, Game& game, Sender& sender)
        : m_folders(std::move(folders)), m_game(game), m_sender(sender) {}

    std::string address;  ///< Its own, http://HOST:PORT, for replies that send clients there.

    void serve(Poco::Net::StreamSocket& socket) const;  ///< One request.

private:
    struct Page {
        int status = 200;
        std::string body = {};
        std::string type = "application/octet-stream";
        std::string range = {};  ///< Which part of the whole the body is.
    };

    Page answer(const std::string& target, const std::string& range) const;
    Page checkResources(const std::string& query) const;
    Page archive(const std::string& name, const std::string& range) const;
    static Page file(const std::filesystem::path& file, const std::string& range);
    std::vector<std::string> updatesFrom(int version) const;

    const Folders m_folders;
    Game& m_game;
    Sender& m_sender;
};

}  // namespace services
