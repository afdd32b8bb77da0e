/*
 * Prepares the servers that a test talks to: they read either resources/ itself or a temporary
 * folder where the test's own texts stand beside links to the remaining files.
 */
#include "tests/services/VisitorTest.h"

#include "services/Player.h"
#include "services/Progress.h"
#include "tests/PackedWorld.h"

namespace fs = std::filesystem;

namespace {

fs::path sourcesWith(const std::map<std::string, std::string>& own, const TemporaryFolder& folder) {
    if (own.empty()) return "resources";
    for (const auto& [file, text] : own) folder.write(file, text);
    for (const auto& entry : fs::directory_iterator("resources")) {
        const fs::path link = folder.path(entry.path().filename());
        // The test's texts are written first, so a name already present keeps them. The target is
        // absolute because a relative one would be resolved from the link's folder.
        if (!fs::exists(link)) fs::create_symlink(fs::absolute(entry.path()), link);
    }
    return folder.path();
}

}  // namespace

VisitorTest::VisitorTest(const Sources& own)
    : m_services({.sources = sourcesWith(own, m_sources), .world = packedWorld()}) {}

void VisitorTest::fillBag(services::Player& player) {
    constexpr int32_t kSword = 100000;
    while (const std::optional<int32_t> slot = freeSlot(player))
        player.items.push_back({.slot = *slot, .id = kSword});
}
