#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/host/sample/Quest.h"
#include "platform/host/sample/SampleView.h"

namespace engine {
class EditBox;
}

/// The first scene: a board of quests to take, a name to give, and the way out into the forest.
class TownView : public SampleView {
public:
    static TownView* create(const Journey& journey);
    TownView();
    ~TownView() override;

private:
    void pinQuests();
    void addNameBox();

    Journey m_journey;
    engine::Ref<engine::EditBox> m_nameBox;
};
