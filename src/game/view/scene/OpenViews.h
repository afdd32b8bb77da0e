#pragma once

#include <vector>

#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

/// Finds all views of this class in the running scene, even below other views. With it, an answer of the
/// server reaches its windows, and the scene doesn't have to know them:
///
///     for (auto* schedule : openViews<ScheduleView>()) schedule->refreshActivity(activityList);
///
/// It doesn't find closed windows. It doesn't find the page of a tab either, while the window shows another
/// tab: the window must pass the news on to that page. When several windows need the same answer, they derive
/// from one listener class, and the answer looks for that class. See DungeonListener.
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
