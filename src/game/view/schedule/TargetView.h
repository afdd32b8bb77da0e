#pragma once

#include <vector>

#include "game/data/world/TAVDailyTarget.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class PanelDailyTargetTable;

/// The page with the day's targets. It asks for them whenever it comes into sight.
class TargetView : public engine::Layer {
public:
    static TargetView* create();
    bool init() override;

    void refreshListView(const std::vector<engine::Ref<TAVDailyTarget>>& targets);
    void onGetTargetReward(int targetID);  ///< Shows what the player has got.

    void onEnter() override;

private:
    engine::Weak<PanelDailyTargetTable> m_list;
    std::vector<engine::Ref<TAVDailyTarget>> m_targets;
};
