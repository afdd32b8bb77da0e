#pragma once

#include <array>
#include <functional>

#include "engine/gui/LayoutBindings.h"
#include "game/view/item/PanelSkillIcon.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/tree/Layer.h"

/// Four places in a layout, with a skill in each. The player can drag the skills into another order. The
/// places must have the same parent in the layout, and the view binds each of them:
///
///     SkillPlaces::member("skillPosition0", 0, &PanelNewPetSkill::m_activeSkills),
class SkillPlaces {
public:
    static constexpr size_t COUNT = 4;

    template <class View>
    static LayoutBinding<View> member(const char* name, size_t place, SkillPlaces View::*places) {
        const auto assign = [place, places](View& view, engine::Node* node) {
            engine::Weak<engine::Layer>& layer = (view.*places).m_places.at(place).layer;
            layer = dynamic_cast<engine::Layer*>(node);
            return layer != nullptr;
        };
        return {name, assign, {}};
    }

    void show(size_t place, PanelSkillIcon* icon);  ///< Replaces the icon in this place.
    void select(int32_t skillID);                   ///< Marks this skill as selected; 0 for none.

    // In the present order
    PanelSkillIcon* icon(size_t place) const { return m_places.at(place).icon; }
    TAVSkill* skill(size_t place) const;  ///< Null for an empty place.
    /// Moves the skills with an id in `first` to the front, in the order of `first`. The others keep their
    /// order. Null stands for an empty place.
    static void putFirst(const std::vector<int32_t>& first, std::vector<TAVSkill*>& skills);
    /// The order of the skills in an automatic fight. Returns four numbers: first the ids of the learned
    /// skills that are wanted, then 0 for each missing one.
    std::vector<int32_t> order(const std::function<bool(size_t place)>& isWanted) const;

    // Dragging

    /// The rules of a page for dragging skills.
    struct Drag {
        std::function<void()> onPutDown;  ///< Called when a skill was put down, unless the swap was refused.
        /// Whether this place may take part in a swap, even when it is empty. Without this function, only
        /// skills that aren't locked can swap.
        std::function<bool(size_t place)> canSwap = {};
        /// Called after a swap, before `onPutDown`.
        std::function<void(size_t from, size_t to)> onSwapped = {};
    };
    /// From now on, the player can drag the skills on the page that aren't locked. A skill that he drops on
    /// another one swaps places with it.
    void letDrag(engine::Node* page, Drag rules);
    /// Puts all skills into their places at once, even one that a finger holds. To be called before the page
    /// shows other skills, and when it leaves the stage.
    void settle();

private:
    struct Place {
        engine::Weak<engine::Layer> layer;
        engine::Weak<PanelSkillIcon> icon;
    };
    static constexpr size_t NOWHERE = COUNT;

    bool canMove(size_t place) const;
    bool canSwap(size_t place) const { return m_rules.canSwap ? m_rules.canSwap(place) : canMove(place); }
    size_t placeUnder(const engine::Touch* touch) const;  ///< Never the place of the dragged skill.
    engine::Point fingerIn(const engine::Touch* touch) const;

    bool take(const engine::Touch* touch);
    void drag(const engine::Touch* touch);
    void putDown(const engine::Touch* touch, size_t target);
    void glideHome(size_t place) const;

    std::array<Place, COUNT> m_places;  // in the present order: a layer moves together with its skill
    std::array<engine::Rect, COUNT> m_homes;
    size_t m_dragged = NOWHERE;
    engine::Point m_grip;  // from the finger to the layer that it drags
    Drag m_rules;
};
