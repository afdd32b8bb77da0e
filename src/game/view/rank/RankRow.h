#pragma once

#include <string>

#include "game/view/PanelBase.h"

/// What the rows of all rankings say of a player. They share a layout, too, and hide what they have no use
/// for.
class RankRow : public PanelBase {
protected:
    void showPlayer(int rank, const std::string& name, int level, int job);

    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_career;
    engine::Weak<engine::Label> m_rank;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_damage;
    engine::Weak<engine::Sprite> m_portrait;
};
