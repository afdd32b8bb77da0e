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

/// Uses items from the bag. Most uses go straight to the server, with one request for each piece. For an item
/// that changes a name, the player first types the new name. Some uses can't be undone, so the player is
/// asked first.
class UseItemHelper : public engine::Object, public PanelConfirmListener, public PetMenuListener {
public:
    static UseItemHelper* instance();

    void useItemAction(int32_t itemID, int16_t slotPos, int count);

    // Steps of `useItemAction`

    static bool isRenameItem(int32_t itemID);
    /// Whether a candle can be lit now. False when a candle of the same kind is burning. Then the player is
    /// asked whether to replace it, or told why he can't.
    bool checkWorldBuff(const TAVPlayer* player, TAVPlayerItem* item);
    void selectMyPet();  ///< Lets the player choose the pet that gets a new name.

    // What kind of item it is

    static bool isPetUseItem(const TAVPlayerItem* item);
    static bool isPetSkillBookItem(const TAVPlayerItem* item);
    static bool isBuffItem(const TAVPlayerItem* item);
    /// Empty when none of the item's bonuses is a world buff.
    static std::optional<int32_t> getGivenWorldBuffID(const TAVItem* row);

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}
    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;

    /// How many requests the last use has sent. In the player's window, each answer about the bag lowers this
    /// number by 1, except answers about chests and eggs. Only the answer that finds 1 shows its text.
    int pendingUseCount = 1;

private:
    enum Question { OpenSpecialChest = 1000, ReplaceBuff = 1001 };

    void askBeforeUse(Question question, const std::string& text, TAVPlayerItem* item);
};
