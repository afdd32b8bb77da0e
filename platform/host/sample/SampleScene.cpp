/*
 * Starts the sample in the town, with a journey that has no name and no quests yet.
 */
#include "platform/host/sample/SampleScene.h"

#include "platform/host/sample/TownView.h"

engine::Scene* createSampleScene() {
    return SampleView::sceneOf(TownView::create({}));
}
