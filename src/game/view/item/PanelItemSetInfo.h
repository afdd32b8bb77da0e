#pragma once

#include <array>

#include "game/view/LayoutView.h"

class TAVItem;
class TAVPlayerItem;

/// What a piece of equipment adds: by itself, by its gems and by its set. It is as high as its texts are, for
/// a window to scroll through.
class PanelItemSetInfo : public LayoutView<PanelItemSetInfo> {
public:
    static constexpr const char* LAYOUT = "itemSetInfo";
    static const LayoutBindings<PanelItemSetInfo> s_bindings;

    void refreshItemSetInfoView(const TAVPlayerItem* item);
    static bool isEquiped(const TAVItem* member);  ///< Things that expire don't count.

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
