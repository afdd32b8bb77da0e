#pragma once

#include "game/world/condition/QVChecker.h"
#include "platform/engine/base/Weak.h"

class CModel;
class TAVPlayer;

/// Checks conditions for the own player. For another model, or without one, every condition is false.
class CModelChecker : public QVChecker {
public:
    explicit CModelChecker(CModel* model = nullptr) { setModel(model); }
    void setModel(CModel* model);

    bool isConditionSatisfy(const QVCondition* condition) override;
    int32_t getValue(int32_t type) override;  ///< An attribute, by its TAVAttrID.

private:
    const TAVPlayer* getPlayer() const;

    engine::Weak<CModel> m_model;
};
