#pragma once

#include "game/view/LayoutView.h"
#include "game/view/rank/LadderPictures.h"

class TAVLadder;

/// A row of the opponents whom the player can challenge.
class PanelCellChallengeLadder : public LayoutView<PanelCellChallengeLadder> {
public:
    static constexpr const char* LAYOUT = "cellChallengeLadder";
    static constexpr engine::Size ROW_SIZE{460, 112};
    static const LayoutBindings<PanelCellChallengeLadder> s_bindings;

    void setLadderInfo(const TAVLadder* entry);
    void setHighlighted(bool isHighlighted);

private:
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_rank;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Button> m_button;
    LadderPictures::PetPlaces m_pets;
    engine::Weak<engine::Sprite> m_portrait;
};
