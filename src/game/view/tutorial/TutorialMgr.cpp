/*
 * Runs one tutorial at a time, from the check of its condition to the list of what the character
 * has seen. show opens the view and sets m_curTutorial, setStep moves both forward, and close
 * clears both again. A press comes in through nextStep; past the last step, endTutorial closes the
 * view and stores the number. The hint for idle players uses the same view, but m_isHintShown
 * makes a press close it without counting it as seen.
 */
#include "game/view/tutorial/TutorialMgr.h"

#include <algorithm>
#include <utility>

#include "game/data/config/CUserProfile.h"
#include "game/data/phone/TalkingdataMgr.h"
#include "game/data/player/OwnCharacter.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/tutorial/PanelTutorials.h"
#include "game/view/tutorial/TutorialDataLoader.h"
#include "game/view/tutorial/TutorialDataMgr.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Node;
using engine::Ref;

namespace {

void logIdling(int line, const std::string& text) {
    engine::log(engine::LogPriority::Verbose, "[ZDebug] (%s at line:%d): %s (%s)",
                "update5SecondAutoFindPath", line, text.c_str(), "src/game/tutorials/TutorialMgr");
}

}  // namespace

TutorialMgr::TutorialMgr() {
    loadTutorialDoneData();
}

TutorialMgr* TutorialMgr::instance() {
    return OwnCharacter::part<TutorialMgr>();
}

// ---- A tutorial

TutorialData* TutorialMgr::startTutorial(Node* node, int id) {
    TutorialData* tutorial = TutorialDataMgr::instance()->getTutorialData(id);
    // show comes last because it already changes the stage; isTimeFor before it also rules out a
    // null tutorial.
    if (isInTutorial() || !isTimeFor(id) || !show(node, tutorial)) return nullptr;
    setStep(0);
    return tutorial;
}

TutorialData* TutorialMgr::startTutorial(int id) {
    return startTutorial(engine::Director::instance()->runningScene(), id);
}

bool TutorialMgr::isTimeFor(int id) const {
    const TutorialData* tutorial = TutorialDataMgr::instance()->getTutorialData(id);
    return tutorial && !isTutorialDone(id) && tutorial->checkCondition();
}

void TutorialMgr::startOnMap(int id) {
    // A waiting tutorial whose time is still right keeps its place. Once it is done or its
    // condition fails, another can replace it.
    if (!getDueOnMap() && isTimeFor(id)) m_dueOnMap = id;
}

void TutorialMgr::updateOnMap(Node* map, bool isFree) {
    // Harmless in every frame, since startTutorial does nothing during a tutorial. Closing below
    // doesn't mark the tutorial as done, so it begins again at its first step when the map is
    // free.
    if (isFree)
        startTutorial(map, m_dueOnMap);
    else if (m_curTutorial && m_curTutorial->getID() == m_dueOnMap)
        close();
}

bool TutorialMgr::show(Node* node, TutorialData* tutorial) {
    m_view = node ? PanelTutorials::createView() : nullptr;
    if (!m_view) return false;
    m_curTutorial = tutorial;
    node->addChild(m_view, SceneLayer::Tutorial);
    return true;
}

void TutorialMgr::setStep(int index) {
    if (!m_curTutorial) return;
    // Reported before the end is checked, so a tutorial with three steps sends 0, 1, 2 and, when
    // it is done, 3.
    TalkingdataMgr::instance()->setTutorials(m_curTutorial->getID(), index);
    const std::vector<TutorialStep>& steps = m_curTutorial->getSteps();
    if (index >= static_cast<int>(steps.size())) return endTutorial();
    m_curTutorial->setCurrentStep(index);
    const TutorialStep& step = steps[static_cast<size_t>(index)];
    m_view->setCanClickPoint(step.point);
    m_view->setText(step.text);
}

void TutorialMgr::nextStep() {
    if (!m_curTutorial) return;
    if (m_isHintShown) return close();
    setStep(m_curTutorial->getCurrentStep() + 1);
}

void TutorialMgr::endTutorial() {
    if (!m_curTutorial) return;
    // Read first, because close drops m_curTutorial.
    const int id = m_curTutorial->getID();
    close();
    doneTutorial(id);
}

void TutorialMgr::windowHasClosed() {
    constexpr const char* kLeave = "离开";  // so begins each text that asks the player to leave a window
    if (!m_curTutorial) return;
    const auto step = static_cast<size_t>(m_curTutorial->getCurrentStep());
    // Steps 3 and 4 of PetImprove2 ask for this, so closing two windows there completes it; a
    // window closed at step 1 breaks it off.
    const bool wasAskedToLeave = m_curTutorial->getSteps()[step].text.starts_with(kLeave);
    if (wasAskedToLeave)
        nextStep();
    else
        close();
}

void TutorialMgr::close() {
    m_curTutorial = nullptr;
    if (std::exchange(m_isHintShown, false)) m_idleSince = 0;
    // m_view is emptied before the view is removed, since the view's onExit calls viewHasLeft,
    // which would otherwise close a second time. The local Ref keeps the view alive until the
    // removal is over.
    const Ref<PanelTutorials> view = std::exchange(m_view, nullptr);
    if (view) view->removeFromParent();
}

void TutorialMgr::viewHasLeft(const PanelTutorials* view) {
    if (view == m_view) close();
}

// ---- What is done

bool TutorialMgr::isTutorialDone(int id) const {
    const TutorialData* tutorial = TutorialDataMgr::instance()->getTutorialData(id);
    return std::ranges::count(m_done, id) > 0 || (tutorial && tutorial->isPast());
}

void TutorialMgr::doneTutorial(int id) {
    if (isTutorialDone(id)) return;
    m_done.push_back(id);
    saveTutorialDoneData();
}

void TutorialMgr::loadTutorialDoneData() {
    m_done = CUserProfile::instance()->loadTutorial();
}

void TutorialMgr::saveTutorialDoneData() {
    CUserProfile::instance()->saveTutorial(m_done);
}

// ---- The hint for idle players

void TutorialMgr::update5SecondAutoFindPath(double now) {
    constexpr double kPatience = 5;
    if (m_isHintShown && now == 0) return close();  // it would cover the window that has opened
    if (isInTutorial()) return logIdling(__LINE__, "an anothor tutorial is doing");
    if (!m_isHintEnabled) return;
    // The first call with a time just starts the count. Started at 100, the hint is still held
    // back at 105 and shown at 105.1.
    if (now == 0 || m_idleSince == 0) {
        m_idleSince = now;
        return;
    }
    const double idle = now - m_idleSince;
    if (idle <= kPatience)
        return logIdling(__LINE__, engine::formatted("剩余 %f 秒显示自动寻路教程 ", kPatience - idle));
    // isTimeFor isn't asked here, so the hint appears even when FindPath1 is done or its condition
    // doesn't hold.
    TutorialData* hint = TutorialDataLoader::instance()->createTutorialData(TutorialData::FindPath1);
    m_isHintShown = show(engine::Director::instance()->runningScene(), hint);
    setStep(0);
}
