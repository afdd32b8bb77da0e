/*
 * Drives a list of steps and counts as ended when they all have. In sequence, m_currentIndex
 * points at the one step that gets the time; in parallel, updateAllControls gives the time to them
 * all. Steps added during that loop wait in m_pendingControls and join the list after it.
 * updateAllControls and finishControls never end the group itself, so an owner can call them
 * directly and keep the group in use.
 */
#include "game/battle/TAVAniControlGroup.h"

#include <algorithm>
#include <iterator>

#include "game/data/RecordText.h"

TAVAniControlGroup* TAVAniControlGroup::create() {
    return engine::autoreleased(new TAVAniControlGroup);
}

TAVAniControlGroup* TAVAniControlGroup::createParallel() {
    TAVAniControlGroup* group = create();
    group->m_isParallel = true;
    return group;
}

void TAVAniControlGroup::addControl(TAVAniControl* control) {
    if (m_isControlLocked) return addPendingControl(control);
    if (control) m_controls.emplace_back(control);
}

void TAVAniControlGroup::addPendingControl(TAVAniControl* control) {
    if (control) m_pendingControls.emplace_back(control);
}

void TAVAniControlGroup::clearControls() {
    m_controls.clear();
}

// True for an empty group, so such a group ends in its first update. Waiting steps don't count
// until they have joined the list.
bool TAVAniControlGroup::isAllEnded() const {
    return std::ranges::all_of(m_controls, [](const TAVAniControl* control) { return control->isEnded(); });
}

void TAVAniControlGroup::update(float seconds) {
    if (isEnded()) return;
    if (m_isParallel) {
        updateAllControls(seconds);
    } else {
        updateControlInSequence(seconds);
    }
    if (isAllEnded()) setEnd();
}

void TAVAniControlGroup::updateControlInSequence(float seconds) {
    if (m_currentIndex >= m_controls.size()) return;
    TAVAniControl* current = m_controls[m_currentIndex];
    current->update(seconds);
    // The next step gets its first time in the next update, not the rest of this one. Two steps
    // that each end in their first update take two updates.
    if (current->isEnded()) ++m_currentIndex;
}

void TAVAniControlGroup::updateAllControls(float seconds) {
    m_isControlLocked = true;
    // A step may clear the whole group. The copy of the list keeps the steps alive until the loop is over.
    for (TAVAniControl* control : std::vector(m_controls)) control->update(seconds);
    m_isControlLocked = false;
    processPendingControl();
}

void TAVAniControlGroup::processPendingControl() {
    // Keeps the order in which the steps were added. When a step has cleared the group during the
    // loop, the waiting ones become its new content.
    std::ranges::move(m_pendingControls, std::back_inserter(m_controls));
    m_pendingControls.clear();
}

void TAVAniControlGroup::finish() {
    if (isEnded()) return;
    finishControls();
    setEnd();
}

void TAVAniControlGroup::finishControls() {
    // Waiting steps join first, so that they are finished too. Steps added while the loop runs are
    // not in its copy and stay unfinished.
    processPendingControl();
    for (TAVAniControl* control : std::vector(m_controls)) control->finish();
}

bool TAVAniControlGroup::canSkip() const {
    // One step that can't be skipped holds back the whole group, even after it has ended. An empty
    // group can be skipped.
    return std::ranges::all_of(m_controls, [](const TAVAniControl* control) { return control->canSkip(); });
}

std::string TAVAniControlGroup::toString(int indent) {
    std::string text = RecordText(getIndentedName(indent))
                           .add("m_isControlLocked", m_isControlLocked)
                           .add("m_isParallel", m_isParallel)
                           .add("count", m_controls.size());
    for (TAVAniControl* control : m_controls) text += "\n" + control->toString(indent + 1);
    for (TAVAniControl* control : m_pendingControls) text += "\n" + control->toString(indent + 1);
    return text;
}
