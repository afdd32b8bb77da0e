#pragma once

#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "platform/engine/base/Log.h"

/// Logs how an update of the resources has ended. No class here posts it.
class TAVResUpdateAction : public TAVAction {
public:
    explicit TAVResUpdateAction(int result) : TAVAction(TAVActionType::PendingRequest), m_result(result) {}

    void execute() override {
        if (m_result == 1)
            engine::log("[Error]TAVResUpdateAction, the resources can't be updated");
        else if (m_result != 0)
            engine::log("[Error]TAVResUpdateAction, unknown result %d", m_result);
    }

private:
    const int m_result;  ///< 0: all is well.
};
