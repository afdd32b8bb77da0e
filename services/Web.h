#pragma once

#include <Poco/Net/StreamSocket.h>

#include <filesystem>
#include <string>

#include "services/Game.h"

namespace services {

/// Answers HTTP:
///
///     /e/h?REQUEST           requests of the game, until the client logs into it
///     /res/check?rv=VERSION  the names of the archives that bring resources of this version up to date
///     /patch/ARCHIVE         one of these archives, or a part of it
///     /test/FILE             a file directly in the package's folder test/, or a part of it
///     /notice.html           the announcement
class Web {
public:
    struct Folders {
        std::filesystem::path sources;
        std::filesystem::path world;  ///< What the build has packed from the sources.
    };
    Web(Folders folders, Game& game, Sender& sender)
        : m_folders(std::move(folders)), m_game(game), m_sender(sender) {}

    std::string address;  ///< http://HOST:PORT of this server. Clients are told to download from there.

    void serve(Poco::Net::StreamSocket& socket) const;  ///< Answers one request.

private:
    struct Page {
        int status = 200;
        std::string body = {};
        std::string type = "application/octet-stream";
        std::string range = {};  ///< The header that says which part of a file this is. Empty: all of it.
        FilePart file = {};      ///< Comes behind the body.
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
