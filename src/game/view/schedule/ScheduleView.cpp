#include "game/view/schedule/ScheduleView.h"

#include "engine/util/NotBuilt.h"

ScheduleView* ScheduleView::create() {
    notBuilt("ScheduleView::create");
    return nullptr;
}

void ScheduleView::refreshDungeon() {
    notBuilt("ScheduleView::refreshDungeon");
}
