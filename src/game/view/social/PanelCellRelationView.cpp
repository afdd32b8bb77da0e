/*
 * Fills a friend's row with name, level and an icon for sex and presence. The widgets are bound by
 * their layout names through s_bindings.
 */
#include "game/view/social/PanelCellRelationView.h"

#include "game/data/social/TAVPlayerRelation.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellRelationView> PanelCellRelationView::s_bindings = {
    member("flagIcon", &PanelCellRelationView::m_flagIcon),
    member("levelLabel", &PanelCellRelationView::m_levelLabel),
    member("nameLabel", &PanelCellRelationView::m_nameLabel),
};

namespace {

/// Coloured while the friend is in the game, grey otherwise.
std::string flagOf(const TAVPlayerRelation& relation) {
    constexpr const char* kSexes[] = {"male", "female"};
    // Only 0 and 1 index kSexes; another value gets no picture. Sex 1 while offline gives
    // icon_female0.png, and sex 0 while online gives icon_male1.png.
    if (relation.m_sex != 0 && relation.m_sex != 1) return "";
    return engine::formatted("game/gui/panelResources/icon/icon_%s%d.png", kSexes[relation.m_sex],
                             relation.m_isOnline ? 1 : 0);
}

}  // namespace

void PanelCellRelationView::setCellRelationData(const TAVPlayerRelation& relation) {
    setText(m_nameLabel, relation.m_name);
    setText(m_levelLabel, engine::formatted("Lv %d", relation.m_level));
    const std::string flag = flagOf(relation);
    const bool isThere = engine::Files::exists(flag);
    // The icon is switched both ways, so a view that is filled again gets back an icon hidden for
    // an earlier friend.
    setShown(m_flagIcon, isThere);
    if (isThere)
        setPicture(m_flagIcon, flag);
    else
        engine::log("PanelCellRelationView::setCellRelationData : Can't find %s", flag.c_str());
}
