#pragma once

#include "game/data/world/TAVDailyTarget.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/schedule/PanelCellDailyTarget.h"
#include "platform/engine/base/Log.h"

/// One of the day's targets, in the list of all. Only its button does something.
class PanelDailyTargetData : public ViewCellData<PanelCellDailyTarget> {
public:
    explicit PanelDailyTargetData(TAVDailyTarget* target) : m_target(target) {}

    void onCellTouched(unsigned index) override { engine::log("onCellTouched %d", index); }

private:
    void fill(PanelCellDailyTarget* view) override { view->setData(m_target); }

    engine::Ref<TAVDailyTarget> m_target;
};
