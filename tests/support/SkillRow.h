#pragma once

#include <map>
#include <vector>

#include "game/data/battle/TAVSkill.h"
#include "game/view/item/PanelSkillIcon.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/Screen.h"

/// The row of skills that a player or a pet uses by itself, on an open page, and a finger that changes their
/// order. HEIGHT is the y of the middle of their icons:
///
///     class PetSkillPages : public InThePetWindow, public SkillRow<268> {
template <int HEIGHT>
class SkillRow {
public:
    static engine::Point place(int number) { return {128 + 90 * static_cast<float>(number), HEIGHT}; }

    /// The ids of the skills, from left to right; 0 for an empty place.
    static std::vector<int32_t> order() {
        std::map<float, int32_t> found;
        for (const PanelSkillIcon* icon : Screen::all<PanelSkillIcon>()) {
            const engine::Point middle = icon->toWorldSpace({32, 32});
            if (middle.y == HEIGHT) found[middle.x] = icon->getSkill() ? icon->getSkill()->id : 0;
        }
        std::vector<int32_t> ids;
        for (const auto& [x, id] : found) ids.push_back(id);
        return ids;
    }

    static void drag(const engine::Point& from, const engine::Point& to) {
        hold(from, to);
        engine::TestDriver::touchUp(to.x, to.y);
        engine::TestDriver::frames(20);
    }
    /// The finger stays down.
    static void hold(const engine::Point& from, const engine::Point& to) {
        engine::TestDriver::touchDown(from.x, from.y);
        engine::TestDriver::frame();
        engine::TestDriver::touchMove((from.x + to.x) / 2, to.y);
        engine::TestDriver::frame();
        engine::TestDriver::touchMove(to.x, to.y);
        engine::TestDriver::frame();
    }
};
