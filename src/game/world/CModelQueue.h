#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class CModel;

/// A leader and his followers, who walk one behind the other. The member at place i stays i cells behind the
/// leader.
class CModelQueue : public engine::Object {
public:
    CModelQueue();
    ~CModelQueue() override;

    void addModel(CModel* model);
    void removeModel(CModel* model);  ///< A queue with fewer than two members also leaves its manager.
    void setLeader(CModel* model);    ///< He must be a member already.
    void resetModelList() { m_models.clear(); }

    CModel* getLeader() const { return getModelByOrder(0); }
    int64_t getLeaderModelID() const;  ///< -1 without a leader.
    CModel* getModel(int64_t id) const;
    CModel* getModelByOrder(int place) const;
    int getModelCount() const { return static_cast<int>(m_models.size()); }
    bool containsModel(CModel* model) const;

    /// The followers forget their steps, and get the leader's steps anew.
    void cancelAllModelMoveList(bool standStill);
    void resetAllModelPosition();  ///< Moves the followers to the cell where the leader's step ends.
    void resetAllModelPotionTo(int gx, int gy);  ///< Moves the leader and the followers to this cell.

    std::string toString() const;

private:
    std::vector<engine::Ref<CModel>> m_models;
};
