#pragma once

#include "platform/host/sample/Quest.h"
#include "platform/host/sample/SampleView.h"

/// The second scene: a letter that reminds the traveller of what was promised in town.
class ForestView : public SampleView {
public:
    static ForestView* create(const Journey& journey);
    ForestView();

private:
    void showQuests();
    void layOutThings();

    Journey m_journey;
};
