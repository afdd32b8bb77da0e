#pragma once

#include <string>

#include "services/Services.h"
#include "tests/services/PlainClient.h"

/// A client without the game's code, in the game. It registers, creates a character of the same name if the
/// account has none, and logs in.
class Visitor {
public:
    Visitor(const services::Services& services, const std::string& name)
        : m_webPort(services.webPort()), m_game(services.gamePort()) {
        Wire account = only(askRegion("2:0:" + hex(name) + ":" + hex("password") + "::::1:1:0"), 2);
        Wire login = account.section();
        user = login.text();
        login.text();
        loginSession = login.number(4);

        for (int64_t servers = account.number(2); servers > 0; servers--) account.section();
        const bool isNew = account.number(2) == 0;
        if (isNew)
            create(name);
        else
            player = account.section().number(4);
        enter();
        if (isNew) ask("13:0");  // there is a letter that welcomes it
    }

    /// A request as the game writes it; every one has a new number.
    std::string request(const std::string& message) {
        return "p=" + std::to_string(player) + "&s=" + std::to_string(session) + "&d=" + message +
               "&t=0&sn=" + std::to_string(++number);
    }
    /// Returns the reply from behind its number: how many controls there are, and each with its length in
    /// front.
    std::string ask(const std::string& message) { return m_game.ask(request(message)).substr(4); }

    /// Whether the servers answer a heartbeat. Their reply may begin with news.
    bool isInTheGame() {
        const std::string reply = ask("13:0");
        return reply.size() >= 14 && hex(reply.substr(reply.size() - 14, 10)) == "0000000A001100000000";
    }

    std::string askRegion(const std::string& message) {
        return bodyOf(getPage(m_webPort, "/e/h?p=0&s=0&d=" + message + "&t=0&sn=1"));
    }

    /// The only control of a successful reply, from behind its id and its result code.
    static Wire only(const std::string& reply, int64_t id) {
        Wire in(reply);
        in.number(4);
        EXPECT_EQ(in.number(2), 1);
        Wire control = in.section();
        EXPECT_EQ(control.number(2), id);
        EXPECT_EQ(control.number(2), 0);
        return control;
    }

    std::string user;
    int64_t loginSession = 0;
    int64_t player = 0;
    int64_t session = 0;
    int number = 0;

private:
    void create(const std::string& name) {
        const std::string proof = user + ":" + std::to_string(loginSession);
        Wire created = only(askRegion("3:" + hex(name) + ":1:0:0:0:0:" + proof), 3);
        EXPECT_EQ(created.text(), "");
        player = created.section().number(4);
    }

    void enter() {
        Wire reply(m_game.ask(
            request("5:" + std::to_string(player) + ":" + user + ":" + std::to_string(loginSession))));
        reply.number(4);
        for (int64_t news = reply.number(2); news > 1; news--) reply.section();  // the world, and what is due
        Wire login = reply.section();
        EXPECT_EQ(hex(login.take(10)), "0004000000000000000E");  // its id, no error, no message, 14 bytes
        session = login.number(4);
    }

    uint16_t m_webPort;
    PlainClient m_game;
};
