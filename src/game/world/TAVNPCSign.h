#pragma once

#include <cstdint>
#include <string>

class CNPC;

/// The marks of NPCs and missions: whether there is something to begin or to hand in.
class TAVNPCSign {
public:
    static constexpr int SIGN_YELLOW_EXCLAIM = 0;
    static constexpr int SIGN_GREEN_EXCLAIM = 1;
    static constexpr int SIGN_ORANGE_EXCLAIM = 2;
    static constexpr int SIGN_BLUE_EXCLAIM = 3;
    static constexpr int SIGN_GRAY_QUESTION = 4;
    static constexpr int SIGN_YELLOW_QUESTION = 5;
    static constexpr int SIGN_RED_QUESTION = 6;

    // Beside the choices of a dialog. All look alike.
    static constexpr int SIGN_DEFAULT = 0;
    static constexpr int SIGN_JUMP = 0;
    static constexpr int SIGN_BATTLE = 0;
    static constexpr int SIGN_DIALOG = 0;
    static constexpr int SIGN_SHOP_SKILL = 0;
    static constexpr int SIGN_SHOP_ITEM = 0;

    static int getMissionNPCStatus(CNPC* npc);         ///< 0 for nothing, up to 4: a mission to hand in.
    static int getSignByMissionNPCStatus(int status);  ///< -1 for none.
};
