#pragma once

#include <thread>

#include "game/view/scene/TAVBaseScene.h"

/// The first scene of an application that carries the whole of the resources: unpacks them at its first
/// start, then looks for newer ones, as every start does.
class TAVFullResScene : public TAVBaseScene {
public:
    TAVFullResScene();

    void onEnter() override;
    void actionDidExecute(TAVAction* action) override;

private:
    void setupUnzipThread();

    std::jthread m_worker;
};
