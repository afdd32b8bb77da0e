/*
 * Shows the update panel and lets many threads ask for a new name, while the panel itself is only
 * touched from the scene's own calls. Workers merely count in m_runnable; the scheduled
 * showNameIfDue() picks up the flag and sets the name. Workers may be started before the view
 * exists, as they wait for setReady().
 */
#include "devtools/data/ResUpdateViewTest.h"

#include "game/view/update/PanelResUpdate.h"

ResUpdateViewTest::ResUpdateViewTest() {
    // Wraps a change so that its menu entry does nothing while there is no view.
    const auto withView = [this](auto change) {
        return [this, change] {
            if (m_view) change(*m_view);
        };
    };
    createDisplayLayer();
    createTestMenu({
        {"ShowResUpdateView", [this] { showResUpdateView(); }},
        {"setName", [this] { setName(); }},
        {"setVer", withView([](PanelResUpdate& view) { view.setVersion(123, 321); })},
        {"setProgress", withView([](PanelResUpdate& view) { view.setProgress(75); })},
        {"setSize", withView([](PanelResUpdate& view) { view.setSizeAndSpeed(100.1234F, 200.4321F, 300); })},
        {"startUpdateThread", [this] { startUpdateThread(); }},
    });
    schedule("showNameIfDue", 0, [this](float) { showNameIfDue(); });
}

// m_workers goes first: each jthread requests a stop and joins, which also wakes workers that
// still wait for a view.
ResUpdateViewTest::~ResUpdateViewTest() = default;

/// Not on the display layer, which is emptied before each part of the test.
void ResUpdateViewTest::showResUpdateView() {
    PanelResUpdate* view = PanelResUpdate::createView();
    if (!view) return;
    view->setProgressLayerVisible(true);
    addChild(view);
    m_view = view;
    m_runnable.setReady();
}

void ResUpdateViewTest::setName() {
    if (m_view) m_runnable.countCall();
}

// The view is tested first, so that a due name is not used up while there is nothing to show it
// on.
void ResUpdateViewTest::showNameIfDue() {
    if (m_view && m_runnable.takeNameIsDue())
        m_view->setName(std::to_string(ResUpdateTestRunnable::NAMED_CALL) +
                        " long long long long long long text");
}

void ResUpdateViewTest::startUpdateThread() {
    m_workers.emplace_back([this](const std::stop_token& stop) { m_runnable.run(stop); });
}
