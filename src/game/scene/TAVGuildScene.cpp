/*
 * Answers the guild calls with fixed values: the getters give false, 0 or null, and the refresh
 * methods only pass their name to notBuilt. No list, guild or flag that comes in is stored.
 */
#include "game/scene/TAVGuildScene.h"

#include "engine/util/NotBuilt.h"

bool TAVGuildScene::getisRefreshMemberList() {
    notBuilt("TAVGuildScene::getisRefreshMemberList");
    return false;
}

// The flag isn't kept, so getisRefreshMemberList still returns false after a call with true.
void TAVGuildScene::setisRefreshMemberList(bool /*refresh*/) {
    notBuilt("TAVGuildScene::setisRefreshMemberList");
}

int8_t TAVGuildScene::getObserverTittle() {
    notBuilt("TAVGuildScene::getObserverTittle");
    return 0;
}

// Callers must check for null before they use the view.
GuildView* TAVGuildScene::getGuildView() {
    notBuilt("TAVGuildScene::getGuildView");
    return nullptr;
}

void TAVGuildScene::refreshMyGuildView(TAVGuild* /*guild*/,
                                       const std::vector<engine::Ref<TAVGuildBuilding>>& /*buildings*/) {
    notBuilt("TAVGuildScene::refreshMyGuildView");
}

// Both overloads pass the same name, so the text given to notBuilt doesn't tell which one was
// called.
void TAVGuildScene::refreshMyGuildView() {
    notBuilt("TAVGuildScene::refreshMyGuildView");
}

void TAVGuildScene::refreshCheckGuildInfoView(TAVGuild* /*guild*/) {
    notBuilt("TAVGuildScene::refreshCheckGuildInfoView");
}

void TAVGuildScene::refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& /*guilds*/,
                                         int /*total*/) {
    notBuilt("TAVGuildScene::refreshGuildListview");
}

void TAVGuildScene::refreshGuildApplyListview(const std::vector<engine::Ref<TAVGuildMember>>& /*applicants*/,
                                              int /*total*/) {
    notBuilt("TAVGuildScene::refreshGuildApplyListview");
}
