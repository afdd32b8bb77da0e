#pragma once

#include <vector>

#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

/// The views of this class on the running scene, however deep they lie and whatever covers them. So the
/// server's answers reach the windows that they are about, and no scene has to know of either:
///
///     for (auto* schedule : openViews<ScheduleView>()) schedule->refreshActivity(activityList);
///
/// A closed window isn't among them, nor is the page of a tab while another one is on show: its window hands
/// it what has changed. When several windows are about the same thing, they share a listener, and the answer
/// looks for that: see DungeonListener.
template <class View>
std::vector<View*> openViews() {
    std::vector<View*> views;
    std::vector<engine::Node*> nodes;
    if (engine::Scene* scene = engine::Director::instance()->runningScene()) nodes.push_back(scene);
    for (size_t i = 0; i < nodes.size(); ++i) {
        if (auto* view = dynamic_cast<View*>(nodes[i])) views.push_back(view);
        for (engine::Node* child : nodes[i]->children()) nodes.push_back(child);
    }
    return views;
}
