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

    // Signs beside the choices of a dialog. All look alike.
    static constexpr int SIGN_DEFAULT = 0;
    static constexpr int SIGN_JUMP = 0;
    static constexpr int SIGN_BATTLE = 0;
    static constexpr int SIGN_DIALOG = 0;
    static constexpr int SIGN_SHOP_SKILL = 0;
    static constexpr int SIGN_SHOP_ITEM = 0;

    /// What an NPC has to do with a mission. With several missions, the highest value counts.
    enum NPCStatus { Nothing = 0, TooEarly = 1, ToAccept = 2, InProgress = 3, ToHandIn = 4 };

    static int getMissionSign(int32_t missionID, int32_t npcID);  ///< An NPCStatus.
    static int getMissionNPCStatus(CNPC* npc);         ///< The highest NPCStatus of all his missions.
    static int getSignByMissionNPCStatus(int status);  ///< -1 for none.

    // The pictures; "" for none
    static std::string getSignPathBySign(int sign);
    static std::string getSignPathByCNPC(CNPC* npc);
    static std::string getSignPathByMissionStatus(int32_t missionStatus);
};
