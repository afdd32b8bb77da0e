/*
 * Turns a layout style into the measures of the battle grid; each style but Scale125 ends in the
 * default one.
 */
#include "game/battle/TAVBattleLayoutSetting.h"

#include "engine/util/VisibleRect.h"

TAVBattleLayoutSetting::TAVBattleLayoutSetting(LayoutStyle style) {
    if (style == Scale125) {
        initScale125();
    } else {
        initDefault();
    }
}

void TAVBattleLayoutSetting::init(int columns, int rows, int gap, int gridWidth, int gridHeight,
                                  int topOffset) {
    this->columns = columns;
    this->rows = rows;
    this->gap = gap;
    this->gridWidth = gridWidth;
    this->gridHeight = gridHeight;
    this->topOffset = topOffset;
    // The extra column makes room for the gap and both margins (xStart): 96 * 5 = 480 = 4 * 96 +
    // 50 + 2 * 23.
    totalWidth = gridWidth * (columns + 1);
    totalHeight = rows * gridHeight;
    xStart = (gridWidth - gap) / 2;
    scale = VisibleRect::width() / static_cast<float>(totalWidth);
}
