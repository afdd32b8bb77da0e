/*
 * Checks how a buff's expiry time is worked out from its row, whose deadline counts minutes.
 */
#include "game/data/world/TAVWorldBuff.h"

#include <gtest/gtest.h>

#include "engine/util/QVTimeUtil.h"
#include "game/data/battle/TAVBuffModel.h"

TEST(TAVWorldBuff, EndsWhenItsRowSays) {
    TAVBuffModel row;
    row.id = 7;
    EXPECT_EQ(TAVWorldBuff(row).m_expireTime, 0);

    row.deadline = 40000;  // In milliseconds this is more than an int holds.
    EXPECT_EQ(TAVWorldBuff(row).m_expireTime, 40000LL * 60000);

    // The deadline is still set, so this moment wins over it; what is kept is the time left.
    row.expireTime = "1893456000000";
    EXPECT_NEAR(TAVWorldBuff(row).m_expireTime, 1893456000000 - QVTimeUtil::currentTimeMillis(), 5000);
    EXPECT_EQ(TAVWorldBuff(row).m_id, 7);
}
