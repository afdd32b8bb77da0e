#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

namespace engine {
class Node;
}
class TAVBattleLog;
class TAVLadder;
class TAVShopItem;

/// Replaces the running scene with a new one. Returns at once: the change comes at the end of the frame.
class TAVSceneManager {
public:
    static void gotoLogin();
    static void gotoLogoutError(const std::string& text);  ///< The title, with the reason.
    static void gotoResupdate();                           ///< Looks for new resources, then the title.
    static void gotoWorld();
    static bool isWorldScene(engine::Node* node);

    // The large windows, each in a scene of its own
    static void gotoPet();
    static void gotoPlayer();
    static void gotoForge();
    static void gotoBlessing();
    static void gotoTrade();
    static void gotoRank();  ///< The ladder, with nobody on it yet.
    static void gotoRank(const std::vector<engine::Ref<TAVLadder>>& opponents, int challengeTimes);
    static void regotoRank(const std::vector<engine::Ref<TAVBattleLog>>& battles);
    /// Opens a tab of the mall, with these offers. With `isPressed`, the tab also asks the server for its own
    /// offers.
    static void gotoShop(const std::vector<engine::Ref<TAVShopItem>>& offers, int tab, bool isPressed);
    static void gotoGuildShop();
    static void gotoNPCShop(int shopID);
    static void gotoWolrdBossScene();
};
