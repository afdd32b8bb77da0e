/*
 * Computes in reset() where the 20 battle positions lie, and answers the other calls from two
 * tables that share one index. The first call of instance() runs a reset with the default setting,
 * so VisibleRect must already know the screen by then. A screen that changes later needs another
 * reset.
 */
#include "game/battle/TAVBattleLayout.h"

#include <cmath>

#include "engine/util/VisibleRect.h"

using engine::Point;
using engine::Rect;

TAVBattleLayout* TAVBattleLayout::instance() {
    static TAVBattleLayout layout;
    return &layout;
}

const Point* TAVBattleLayout::getRenderPosition(int pos) const {
    return pos >= 0 && pos < POSITIONS ? &m_renderPositions[static_cast<size_t>(pos)] : nullptr;
}

const Rect* TAVBattleLayout::getTouchArea(int pos) const {
    return pos >= 0 && pos < POSITIONS ? &m_touchAreas[static_cast<size_t>(pos)] : nullptr;
}

int TAVBattleLayout::getBattlePositionByScreenPosition(float x, float y) const {
    for (int pos = 0; pos < POSITIONS; ++pos) {
        // Where two areas contain the point, the lower position wins.
        if (getTouchArea(pos)->contains({x, y})) return pos;
    }
    return -1;
}

void TAVBattleLayout::reset(const TAVBattleLayoutSetting& setting) {
    constexpr int kPositionsOfSide = POSITIONS / 2, kFootHeight = 16;
    constexpr float kDesignWidth = 480;
    m_setting = setting;
    const int width = setting.gridWidth, height = setting.gridHeight;
    const int top = static_cast<int>(VisibleRect::height()) - setting.topOffset;
    const int secondSide = setting.gap + width * (setting.columns / 2);
    const float stretch = VisibleRect::width() / kDesignWidth;
    for (int pos = 0; pos < POSITIONS; ++pos) {
        const int row = pos % kPositionsOfSide / 2;
        // With the default setting xStart is 23 and secondSide is 50 + 2 * 96 = 242. Position 13
        // is in the right column of its side, so left is 23 + 242 + 96 = 361.
        const int left = setting.xStart + (pos < kPositionsOfSide ? 0 : secondSide) + pos % 2 * width;
        const int foot = top - row * height - (height - kFootHeight);
        // Screens differ in width, never in height. People and the places where they are touched move
        // together.
        const auto scaled = [&](int x) { return std::trunc(static_cast<float>(x) * stretch); };
        const auto index = static_cast<size_t>(pos);
        m_renderPositions[index] = {scaled(left + width / 2), static_cast<float>(foot)};
        // The area starts 16 below the feet, so its upper edge is top - row * height and the rows
        // join without a gap.
        m_touchAreas[index] = {scaled(left), static_cast<float>(foot - kFootHeight), scaled(width),
                               static_cast<float>(height)};
    }
}
