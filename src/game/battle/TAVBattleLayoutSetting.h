#pragma once

/// The grid on which fighters stand: both sides have the same rows, and half of the columns each. Points.
class TAVBattleLayoutSetting {
public:
    enum LayoutStyle { Default = 0, Scale100 = 1, Scale125 = 2 };

    explicit TAVBattleLayoutSetting(LayoutStyle style);
    void initDefault() { initScale100(); }
    void initScale100() { init(4, 5, 50, 96, 90, 130); }
    void initScale125() { init(4, 5, 30, 77, 77, 100); }
    void init(int columns, int rows, int gap, int gridWidth, int gridHeight, int topOffset);

    int rows = 0;
    int columns = 0;
    int gap = 0;  ///< Between the two sides.
    int gridWidth = 0;
    int gridHeight = 0;
    int totalWidth = 0;
    int totalHeight = 0;
    int xStart = 0;
    int topOffset = 0;  ///< From the upper edge of the screen.
    float scale = 1;    ///< The width of the screen divided by the width of the field.
};
