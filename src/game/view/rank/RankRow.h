#pragma once

#include <string>
#include <vector>

#include "engine/gui/LayoutBindings.h"
#include "game/view/PanelBase.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

/// The base of the rows in all rankings. The rows share one layout, and hide the elements that they don't
/// need.
class RankRow : public PanelBase {
protected:
    void showPlayer(int rank, const std::string& name, int level, int job);

    /// The shared elements, for the bindings of the derived view.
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
