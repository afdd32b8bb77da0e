#pragma once

#include <array>
#include <functional>

#include "engine/gui/LayoutBindings.h"
#include "game/view/item/PanelSkillIcon.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/tree/Layer.h"

/// Four places of a layout with a skill in each, which a finger can put into another order. They lie side by
/// side in the layout, and a view lists each of them:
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

    void show(size_t place, PanelSkillIcon* icon);  ///< Instead of what is there.
    void select(int32_t skillID);                   ///< Puts the frame around this skill; 0 for none.

    // As they stand now
    PanelSkillIcon* icon(size_t place) const { return m_places.at(place).icon; }
    TAVSkill* skill(size_t place) const;  ///< Null for an empty place.
    /// Those of `first` come first, in its order; the others follow as they are. There may be empty places.
    static void putFirst(const std::vector<int32_t>& first, std::vector<TAVSkill*>& skills);
    /// The ids of those that are wanted, then 0 for each one that isn't: what an automatic fight uses.
    std::vector<int32_t> order(const std::function<bool(size_t place)>& isWanted) const;

    // Dragging

    /// What a page has to say about the skills that a finger drags.
    struct Drag {
        std::function<void()> isPutDown;  ///< After each one that ends in a swap or beside all places.
        /// Whether what is there may swap, be it an empty place. Else only the skills that aren't locked do.
        std::function<bool(size_t place)> canSwap = {};
        std::function<void(size_t from, size_t to)> haveSwapped = {};  ///< Before `isPutDown`.
    };
    /// From now on a finger on the page can drag the skills that aren't locked. Put down on another one, the
    /// two swap.
    void letDrag(engine::Node* page, Drag rules);
    /// Everything to its place at once, also what a finger holds: before the page shows other skills, and
    /// when it leaves the stage.
    void settle();

private:
    struct Place {
        engine::Weak<engine::Layer> layer;
        engine::Weak<PanelSkillIcon> icon;
    };
    static constexpr size_t NOWHERE = COUNT;

    bool canMove(size_t place) const;
    bool canSwap(size_t place) const { return m_rules.canSwap ? m_rules.canSwap(place) : canMove(place); }
    size_t placeUnder(const engine::Touch* touch) const;  ///< Never the one that is dragged.
    engine::Point fingerIn(const engine::Touch* touch) const;

    bool take(const engine::Touch* touch);
    void drag(const engine::Touch* touch);
    void putDown(const engine::Touch* touch, size_t target);
    void glideHome(size_t place) const;

    std::array<Place, COUNT> m_places;  // as they stand: the layers move with their skills
    std::array<engine::Rect, COUNT> m_homes;
    size_t m_dragged = NOWHERE;
    engine::Point m_grip;  // from the finger to the layer that it drags
    Drag m_rules;
};
