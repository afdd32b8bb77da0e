#pragma once

#include <vector>

#include "game/view/forge/PanelForgeBase.h"

class TAVItem;

/// Where the blacksmith makes items that the player has formulas for. The first tab has gems and similar
/// things. The second tab has equipment that is better than what the player wears.
class ForgeMakeView : public ForgePage<ForgeMakeView> {
public:
    ForgeMakeView();

    void onLoadCompleted() override;

private:
    using Products = std::vector<engine::Ref<TAVPlayerItem>>;

    void initItemList();
    static bool isFilterEquip(const TAVItem& product);  ///< The player wears something as good.
    void refreshListByItem(bool equipmentTab) override;

    Products m_equipment;
    Products m_others;
};
