#pragma once

#include <memory>
#include <string>

#include "game/data/battle/QVPlan.h"

/// The commands of one round: the player's, and the one for the pet.
class CBattlePlan {
public:
    void setPlayerPlan(std::unique_ptr<QVPlan> plan) { m_playerPlan = std::move(plan); }
    void setPetPlan(std::unique_ptr<QVPlan> plan) { m_petPlan = std::move(plan); }
    void removePlayerPlan() { m_playerPlan.reset(); }
    void removePetPlan() { m_petPlan.reset(); }
    void reset();

    QVPlan* getPlayerPlan() const { return m_playerPlan.get(); }  ///< Null until it has been chosen.
    QVPlan* getPetPlan() const { return m_petPlan.get(); }
    bool isPlayerReady() const { return m_playerPlan != nullptr; }
    bool isPetReady() const { return m_petPlan != nullptr; }

    std::string toString() const;

private:
    std::unique_ptr<QVPlan> m_playerPlan;
    std::unique_ptr<QVPlan> m_petPlan;
};
