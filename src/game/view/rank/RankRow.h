#pragma once

#include <string>
#include <vector>

#include "engine/gui/LayoutBindings.h"
#include "game/view/PanelBase.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

/// What the rows of all rankings say of a player. They share a layout, too, and hide what they have no use
/// for.
class RankRow : public PanelBase {
protected:
    void showPlayer(int rank, const std::string& name, int level, int job);

    /// For the bindings of the view that derives from here.
    template <class View>
    static std::vector<LayoutBinding<View>> elements() {
        return {
            member("LvLabel", &RankRow::m_level),        member("careerLabel", &RankRow::m_career),
            member("playerRankLabel", &RankRow::m_rank), member("playerlNameLabel", &RankRow::m_name),
            member("lblDamage", &RankRow::m_damage),     member("playerCareerIcon", &RankRow::m_portrait),
        };
    }

    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_career;
    engine::Weak<engine::Label> m_rank;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_damage;
    engine::Weak<engine::Sprite> m_portrait;
};
