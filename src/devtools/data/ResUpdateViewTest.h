#pragma once

#include <thread>
#include <vector>

#include "devtools/data/ResUpdateTestRunnable.h"
#include "devtools/navigator/BaseTest.h"

class PanelResUpdate;

/// The view that shows the progress of an update, and worker threads that ask for changes of it all the time.
class ResUpdateViewTest : public BaseTest {
public:
    static const char* getName() { return "ResUpdateView"; }
    static ResUpdateViewTest* create() { return new ResUpdateViewTest; }

    ResUpdateViewTest();
    ~ResUpdateViewTest() override;

private:
    void showResUpdateView();
    void setName();
    void showNameIfDue();
    void startUpdateThread();

    engine::Weak<PanelResUpdate> m_view;  // the current view
    ResUpdateTestRunnable m_runnable;
    std::vector<std::jthread> m_workers;  // must be the last field, as the threads use the runnable
};
