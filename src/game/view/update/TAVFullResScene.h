#pragma once

#include <thread>

#include "game/view/scene/TAVBaseScene.h"

/// The first scene of an application that contains all resources. It unpacks them at the first start. Then
/// NewResUpdateScene looks for newer ones, as at every start.
class TAVFullResScene : public TAVBaseScene {
public:
    TAVFullResScene();

    void onEnter() override;
    void actionDidExecute(TAVAction* action) override;

private:
    void setupUnzipThread();

    std::jthread m_worker;
};
