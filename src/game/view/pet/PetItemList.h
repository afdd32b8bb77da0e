#pragma once

#include <array>
#include <vector>

#include "game/view/pet/PetCardPage.h"

/// The base of the pages that list items for a pet. A tap on an item posts an action, and the running scene
/// uses the item.
class PetItemList : public PetCardPage {
public:
    void refreshView() override;
    void onLoadCompleted() override;

protected:
    void setItems(int action, std::vector<int32_t> itemIDs);  ///< A tap posts this TAVActionType.

    void useItem(size_t position);

    std::array<engine::Weak<engine::Sprite>, 5> m_icons;
    std::array<engine::Weak<engine::Label>, 5> m_names;
    std::array<engine::Weak<engine::Label>, 5> m_counts;

private:
    void initItem();
    void refreshItemCount();

    int m_action = 0;
    std::vector<int32_t> m_itemIDs;  ///< By position.
};
