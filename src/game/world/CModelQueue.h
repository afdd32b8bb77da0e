#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class CModel;

/// A leader and those who follow in single file: the member at place i walks the leader's steps i cells
/// later.
class CModelQueue : public engine::Object {
public:
    CModelQueue();
    ~CModelQueue() override;

    void addModel(CModel* model);
    void removeModel(CModel* model);  ///< With one member or none left, the queue leaves its manager.
    void setLeader(CModel* model);    ///< One of its members.
    void resetModelList() { m_models.clear(); }

    CModel* getLeader() const { return getModelByOrder(0); }
    int64_t getLeaderModelID() const;  ///< -1 without a leader.
    CModel* getModel(int64_t id) const;
    CModel* getModelByOrder(int place) const;
    int getModelCount() const { return static_cast<int>(m_models.size()); }
    bool containsModel(CModel* model) const;

    void cancelAllModelMoveList(bool standStill);  ///< Of the followers; then they get the leader's way anew.
    void resetAllModelPosition();                  ///< All to where the leader's step ends.
    void resetAllModelPotionTo(int gx, int gy);    ///< At once, the leader too.

    std::string toString() const;

private:
    std::vector<engine::Ref<CModel>> m_models;
};
