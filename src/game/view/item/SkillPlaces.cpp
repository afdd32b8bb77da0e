/*
 * Manages a row of places for skill icons and lets a finger swap them. Each place pairs a layer
 * with its icon, while m_homes keeps the resting spots by index. A drag runs from take through
 * drag to putDown, with m_dragged telling which place is in the air. A swap exchanges the pairs
 * but not the homes, so each layer then glides to the home of its new index. The owner hears of it
 * through the rules given to letDrag.
 */
#include "game/view/item/SkillPlaces.h"

#include <algorithm>
#include <utility>

#include "game/data/battle/TAVSkill.h"
#include "game/view/widget/Placement.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/TouchListener.h"

using engine::Touch;

void SkillPlaces::show(size_t place, PanelSkillIcon* icon) {
    // An index outside the places throws, as at checks it.
    auto& [layer, shown] = m_places.at(place);
    if (shown) shown->removeFromParent();
    shown = icon;
    if (layer) layer->addChild(icon);
}

// Clears the selection of every other icon too, so an id that no place holds deselects them all.
void SkillPlaces::select(int32_t skillID) {
    for (size_t i = 0; i < COUNT; i++)
        if (icon(i)) icon(i)->setSkillSelectedState(skill(i) && skill(i)->id == skillID);
}

TAVSkill* SkillPlaces::skill(size_t place) const {
    return icon(place) ? icon(place)->getSkill() : nullptr;
}

void SkillPlaces::putFirst(const std::vector<int32_t>& first, std::vector<TAVSkill*>& skills) {
    std::ranges::stable_sort(skills, {}, [&first](const TAVSkill* skill) {
        // Sorts by the position in the list; skills not in it, and nulls, get its end and go last
        // in their old order. With {7, 3} in front, the skills 3, 5, 7 become 7, 3, 5.
        return skill ? std::ranges::find(first, skill->id) : first.end();
    });
}

std::vector<int32_t> SkillPlaces::order(const std::function<bool(size_t place)>& isWanted) const {
    std::vector<int32_t> ids;
    for (size_t i = 0; i < COUNT; i++)
        if (skill(i) && skill(i)->level > 0 && isWanted(i)) ids.push_back(skill(i)->id);
    // Each place gives at most one id, so this never cuts any off; it pads the list with zeros to
    // its fixed length.
    ids.resize(COUNT);
    std::string text;
    for (const int32_t id : ids) text += std::to_string(id) + ", ";
    engine::log("autoSkillList [%s]", text.c_str());
    return ids;
}

// ---- Dragging

void SkillPlaces::letDrag(engine::Node* page, Drag rules) {
    constexpr bool kSwallows = true;
    // The layers must be at rest here, as their present boxes become the homes. A box's origin
    // later serves as the layer's position, so that position has to be its lower left corner.
    for (size_t i = 0; i < COUNT; i++)
        if (m_places[i].layer) m_homes[i] = m_places[i].layer->boundingBox();
    // The rules need an onPutDown: settle takes its absence to mean that dragging was never set
    // up, and putDown calls it unchecked.
    m_rules = std::move(rules);

    auto* finger = engine::TouchListener::create(kSwallows);
    finger->onBegan = [this](Touch* touch) { return take(touch); };
    finger->onMoved = [this](Touch* touch) { drag(touch); };
    finger->onEnded = [this](Touch* touch) { putDown(touch, placeUnder(touch)); };
    // A cancelled touch counts as a drop outside all places, so the layer goes home without a
    // swap.
    finger->onCancelled = [this](Touch* touch) { putDown(touch, NOWHERE); };
    engine::Dispatcher::instance()->add(finger, page);
}

void SkillPlaces::settle() {
    if (!m_rules.onPutDown) return;
    for (size_t i = 0; i < COUNT; i++) {
        if (!m_places[i].layer) continue;
        m_places[i].layer->stopAllActions();
        m_places[i].layer->setPosition(m_homes[i].origin);
    }
    // The finger may still be down; its later moves and its end then do nothing.
    m_dragged = NOWHERE;
}

bool SkillPlaces::canMove(size_t place) const {
    return icon(place) && icon(place)->canMove();
}

engine::Point SkillPlaces::fingerIn(const Touch* touch) const {
    // The first layer's parent stands for all, so the layers must share one parent, in whose
    // coordinates the homes are kept.
    for (const Place& place : m_places)
        if (place.layer) return place.layer->parent()->toNodeSpace(touch->location());
    return {};
}

size_t SkillPlaces::placeUnder(const Touch* touch) const {
    const engine::Point finger = fingerIn(touch);
    engine::log("x=%f,y=%f", finger.x, finger.y);
    for (size_t i = 0; i < COUNT; i++)
        if (i != m_dragged && m_places[i].layer && m_homes[i].contains(finger)) return i;
    return NOWHERE;
}

bool SkillPlaces::take(const Touch* touch) {
    if (m_dragged != NOWHERE) return false;  // by another finger
    const size_t place = placeUnder(touch);
    if (place == NOWHERE || !canMove(place)) return false;
    engine::Layer* layer = m_places[place].layer;
    layer->stopAllActions();
    Placement::setMaxZOrder(layer);
    // Keeps the layer from jumping to the finger: a layer at (100, 50) taken at (120, 60) gives
    // (-20, -10), and a finger at (150, 60) then puts it at (130, 50).
    m_grip = layer->position() - fingerIn(touch);
    m_dragged = place;
    engine::log("onTouchBegan (%f, %f)", touch->location().x, touch->location().y);
    return true;
}

void SkillPlaces::drag(const Touch* touch) {
    if (m_dragged == NOWHERE) return;
    engine::log("onTouchMoved (%f, %f)", touch->location().x, touch->location().y);
    m_places[m_dragged].layer->setPosition(fingerIn(touch) + m_grip);
}

void SkillPlaces::putDown(const Touch* touch, size_t target) {
    // Ends the drag before the callbacks run, so they find no place in the air. The target was
    // worked out before this call, while m_dragged was still set.
    const size_t dragged = std::exchange(m_dragged, NOWHERE);
    if (dragged == NOWHERE) return;
    const bool isRefused = target != NOWHERE && !(canSwap(dragged) && canSwap(target));
    if (target != NOWHERE && !isRefused) {
        // After a drag from 0 to 2, the dragged layer belongs to place 2 and glides there; the
        // glide below sends the other one to 0. The callback already sees the new order.
        std::swap(m_places[dragged], m_places[target]);
        glideHome(target);
        if (m_rules.onSwapped) m_rules.onSwapped(dragged, target);
    }
    glideHome(dragged);
    if (isRefused) return;
    engine::log("onTouchEnded (%f, %f)", touch->location().x, touch->location().y);
    // Reached also when the layer merely returned home, but not after a refused swap.
    m_rules.onPutDown();
}

void SkillPlaces::glideHome(size_t place) const {
    constexpr float kSeconds = 0.2f;
    engine::Layer* layer = m_places[place].layer;
    // Stops an earlier glide, which would pull the layer elsewhere at the same time.
    layer->stopAllActions();
    layer->runAction(engine::MoveTo::create(kSeconds, m_homes[place].origin));
}
