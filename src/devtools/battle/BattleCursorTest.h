#pragma once

#include <cstdint>

#include "devtools/navigator/BaseTest.h"

class TAVBattleIndicatorLayer;

/// The marks on the ground, for all ranges of skills. A touch on the field moves the target.
class BattleCursorTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Cursor Test"; }
    static BattleCursorTest* create() { return new BattleCursorTest; }
    BattleCursorTest();
    ~BattleCursorTest() override;

    int8_t getRange() const { return m_range; }

private:
    void changeRange(int8_t range);

    engine::Ref<TAVBattleIndicatorLayer> m_indicator;
    int8_t m_range = 1;
};
