#pragma once

#include <cstdint>
#include <vector>

#include "game/view/LayoutView.h"
#include "game/view/rank/LadderPictures.h"

/// The pets that a player uses in fights. The view covers everything else, and closes at the next touch.
class PanelRankBattlePet : public LayoutView<PanelRankBattlePet> {
public:
    static constexpr const char* LAYOUT = "rankBattlePet";
    static const LayoutBindings<PanelRankBattlePet> s_bindings;

    PanelRankBattlePet();
    void setPlayerBattlePet(const std::vector<int32_t>& pets);  ///< By the numbers of their pictures.

private:
    LadderPictures::PetPlaces m_pets;
};
