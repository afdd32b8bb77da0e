#pragma once

#include <cstdint>
#include <optional>
#include <string>

#include "game/view/pet/PetMenuListener.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "platform/engine/base/Object.h"

class TAVItem;
class TAVPlayer;
class TAVPlayerItem;

/// Uses items of the bag. Most go straight to the server, a request for each piece; for a name the player
/// types it first, and what can't be taken back asks before.
class UseItemHelper : public engine::Object, public PanelConfirmListener, public PetMenuListener {
public:
    static UseItemHelper* instance();

    void useItemAction(int32_t itemID, int16_t slotPos, int count);

    // The steps of it

    static bool isRenameItem(int32_t itemID);
    /// Whether a candle can be lit right away. One that would put out another of its kind asks the player.
    bool checkWorldBuff(const TAVPlayer* player, TAVPlayerItem* item);
    void selectMyPet();  ///< Whose name is to change.

    // What kind of item it is

    static bool isPetUseItem(const TAVPlayerItem* item);
    static bool isPetSkillBookItem(const TAVPlayerItem* item);
    static bool isBuffItem(const TAVPlayerItem* item);
    static std::optional<int32_t> getGivenWorldBuffID(const TAVItem* row);  ///< Named among its bonuses.

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}
    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;

    /// How many requests the last use has sent. Each answer about the bag lowers it, whatever it is about,
    /// and the one that finds 1 shows its text.
    int pendingUseCount = 1;

private:
    enum Question { OpenSpecialChest = 1000, ReplaceBuff = 1001 };

    void askBeforeUse(Question question, const std::string& text, TAVPlayerItem* item);
};
