#pragma once

#include <array>

#include "game/view/LayoutView.h"

class TAVItem;
class TAVPlayerItem;

/// Shows the bonuses of a piece of equipment: its own, those of its gems, and those of its set. The view is
/// as high as its texts, so it belongs in a scroll view.
class PanelItemSetInfo : public LayoutView<PanelItemSetInfo> {
public:
    static constexpr const char* LAYOUT = "itemSetInfo";
    static const LayoutBindings<PanelItemSetInfo> s_bindings;

    void refreshItemSetInfoView(const TAVPlayerItem* item);
    /// The player wears it. Equipment that expires doesn't count.
    static bool isEquiped(const TAVItem* member);

private:
    void refreshMembers(int setID);
    void refreshBonuses(int setID);
    void fitHeight(bool hasSet);

    engine::Weak<engine::Label> m_attrInfo;
    engine::Weak<engine::Label> m_membersCaption;
    engine::Weak<engine::Label> m_bonusesCaption;
    std::array<engine::Weak<engine::Label>, 8> m_members;
    std::array<engine::Weak<engine::Label>, 3> m_bonuses;
};
