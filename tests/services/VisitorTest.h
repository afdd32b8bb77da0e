#pragma once

#include <functional>
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "services/Services.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/TemporaryFolder.h"

/// Somebody in the game, and what the servers answer him:
///
///     enter([](services::Player& player) { player.diamonds = 0; });
///     EXPECT_THAT(ask("8:6:1"), ElementsAre("7 no 钻石不够。"));
class VisitorTest : public testing::Test {
    const TemporaryFolder m_sources;  // the first field: the servers read it

protected:
    using Change = std::function<void(services::Player&)>;
    using Sources = std::map<std::string, std::string>;  ///< Texts by the names of their files.

    /// These sources replace the files of the same name in resources/.
    explicit VisitorTest(const Sources& own = {});

    /// Logs in a newcomer, after `change` has changed it. A second call replaces the first character.
    Visitor& enter(const Change& change = [](services::Player&) {}) {
        m_services.settle(kName, change);
        return m_visitor.emplace(m_services, kName);
    }
    /// The answer as Notes.h writes it down.
    std::vector<std::string> ask(const std::string& request) { return notes::of(m_visitor->ask(request)); }

    static void fillBag(services::Player& player);

    static constexpr const char* kName = "小麦";
    services::Services m_services;
    std::optional<Visitor> m_visitor;
};
