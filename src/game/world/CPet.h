#pragma once

#include "game/world/CModel.h"

class TAVPet;

/// A pet that walks behind its owner, and hides while the owner is in a team.
class CPet : public CModel {
public:
    explicit CPet(TAVPet* pet);

    static int64_t getPetModelID(int32_t petID);

    TAVPet* getPetData();
    void setPetData(TAVPet* pet);
    int32_t getPetID();
    int32_t getSpriteID();
    void initSprite();
    virtual int64_t getOwnerID() { return m_ownerID; }
    virtual void setOwnerID(int64_t id) { m_ownerID = id; }
    virtual bool getIsBeBattle() { return m_isBeBattle; }
    virtual void setIsBeBattle(bool is) { m_isBeBattle = is; }

    int64_t getModelID() override;
    bool isVisible() override;
    int32_t get(int32_t attrID) override;
    void set(int32_t attrID, int32_t value) override;
    std::string toString() override;

private:
    int64_t m_ownerID = 0;
    bool m_isBeBattle = false;
};
