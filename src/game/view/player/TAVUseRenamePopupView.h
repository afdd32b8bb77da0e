#pragma once

#include <cstdint>

#include "game/view/popup/TAVBasePopupView.h"

namespace engine {
class EditBox;
}

/// Asks for a new name, for the player, a pet or the guild. The name tag in the bag pays for it.
class TAVUseRenamePopupView : public TAVBasePopupView {
public:
    static TAVUseRenamePopupView* create();
    TAVUseRenamePopupView();

    /// `kind` is a TAVMsgRename::Kind. `id` is the id of the pet, and 0 for the player or the guild.
    void setTarget(int8_t kind, int32_t id);

private:
    void addNameBox();
    void addOKButton();
    void OKPressed();

    engine::Weak<engine::EditBox> m_nameBox;
    int8_t m_kind = 0;
    int32_t m_targetID = 0;
};
