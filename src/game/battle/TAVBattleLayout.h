#pragma once

#include <array>

#include "game/battle/TAVBattleLayoutSetting.h"
#include "platform/engine/base/Geometry.h"

/// Where the 20 positions of a battle are on the screen, and where they can be touched.
///
/// Two positions share a row: 0 and 1 are the top row on the left, 10 and 11 the top row on the right.
class TAVBattleLayout {
public:
    static TAVBattleLayout* instance();

    /// Where a fighter's feet are. Both answer null outside 0 to 19.
    const engine::Point* getRenderPosition(int pos) const;
    const engine::Rect* getTouchArea(int pos) const;
    int getBattlePositionByScreenPosition(float x, float y) const;  ///< -1 between them.

    int getGridWidth() const { return m_setting.gridWidth; }
    int getGridHeight() const { return m_setting.gridHeight; }

    void resetSetting(TAVBattleLayoutSetting::LayoutStyle style) { reset(TAVBattleLayoutSetting(style)); }
    void reset(const TAVBattleLayoutSetting& setting);

private:
    TAVBattleLayout() { resetSetting(TAVBattleLayoutSetting::Default); }

    static constexpr int POSITIONS = 20;

    TAVBattleLayoutSetting m_setting{TAVBattleLayoutSetting::Default};
    std::array<engine::Point, POSITIONS> m_renderPositions;
    std::array<engine::Rect, POSITIONS> m_touchAreas;
};
