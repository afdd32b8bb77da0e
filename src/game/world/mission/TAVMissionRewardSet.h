#pragma once

#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "game/data/item/TAVItemCount.h"
#include "platform/engine/base/Object.h"

/// The reward of a mission: some items for everybody, and one item for each job.
class TAVMissionRewardSet : public engine::Object {
public:
    /// The number of items of each kind. Any other index is ignored, and reads as no item.
    static constexpr int MAX_ITEMS = 4;

    int32_t getExp() const { return m_exp; }
    void setExp(int32_t exp) { m_exp = exp; }
    int32_t getMoney2() const { return m_money2; }
    void setMoney2(int32_t money) { m_money2 = money; }
    int32_t getMoney3() const { return m_money3; }
    void setMoney3(int32_t money) { m_money3 = money; }

    void setFixReward(int index, int32_t itemID, int32_t count) { set(m_fixRewards, index, {itemID, count}); }
    void setJobReward(int index, int32_t itemID, int32_t count) { set(m_jobRewards, index, {itemID, count}); }
    // The same for several items from index 0 on. `pairs` has item, count, item, count … `n` is the number of
    // all values.
    void setFixReward(const int32_t* pairs, int n) { set(m_fixRewards, pairs, n); }
    void setJobReward(const int32_t* pairs, int n) { set(m_jobRewards, pairs, n); }
    TAVItemCount fixRewardAtIndex(int index) const { return get(m_fixRewards, index); }
    TAVItemCount jobRewardAtIndex(int index) const { return get(m_jobRewards, index); }
    void clearData();  ///< Removes the items.

    /// The items for a player of this job (0 is the first job): first the item for his job, then those for
    /// everybody.
    std::vector<TAVItemCount> getRewardItems(int jobIndex) const;
    std::string toString() const;

private:
    using Items = std::array<TAVItemCount, MAX_ITEMS>;

    static void set(Items& items, int index, const TAVItemCount& item) {
        if (index >= 0 && index < MAX_ITEMS) items[static_cast<size_t>(index)] = item;
    }
    static void set(Items& items, const int32_t* pairs, int n) {
        for (int i = 0; i < n / 2; ++i) set(items, i, {pairs[2 * i], pairs[2 * i + 1]});
    }
    static TAVItemCount get(const Items& items, int index) {
        return index >= 0 && index < MAX_ITEMS ? items[static_cast<size_t>(index)] : TAVItemCount();
    }

    int32_t m_exp = 0;
    int32_t m_money2 = 0;
    int32_t m_money3 = 0;
    Items m_fixRewards;
    Items m_jobRewards;
};
