#pragma once

#include <functional>
#include <utility>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"

/// Calls a function on the main thread, after all actions that were posted before it.
class TAVCallAction : public TAVAction {
public:
    explicit TAVCallAction(std::function<void()> call)
        : TAVAction(TAVActionType::Call), m_call(std::move(call)) {}
    static void post(std::function<void()> call) {
        TAVActionManager::instance()->addAction(new TAVCallAction(std::move(call)));
    }

    void execute() override { m_call(); }

private:
    const std::function<void()> m_call;
};
