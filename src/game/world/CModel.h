#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "engine/map/QVMapRenderable.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class CModelMover;
class QVIcon;
class QVPlayerSprite;
class TAVHelper;
class TAVMember;
class TAVModel;
class TAVMyGuildData;
class TAVPet;
class TAVSkill;
class TAVTeam;

/// Somebody who stands or walks on the map. The model has a record, a sprite, a position and a mover.
///
/// The record's cell (TAVAttrID::GridX and GridY) says where the server sees the model; its position, in
/// world pixels, is where its feet are drawn. Without a record, the getters answer 0 or null. Without a
/// sprite, the model has no position and can't walk.
class CModel : public engine::Object, public QVMapRenderable {
public:
    enum Type : int8_t { OwnPlayer = 0, NPC = 1, Pet = 2, OtherPlayer = 3, Helper = 4 };
    enum State : int8_t { None = 0, Stand = 1, Walk = 2, Idle = 3 };
    enum Side { NoFight = -1, OwnSide = 1, OtherSide = 2 };  ///< In a fight for a territory.

    static int PIXELS_PER_GRID;
    static const int FRAMES_PER_GRID;

    CModel();
    explicit CModel(TAVModel* data);
    ~CModel() override;

    // Who it is

    /// The id of the model on this map. CWorld explains the ids.
    virtual int64_t getModelID();
    int64_t getFullModelID() { return getModelID(); }
    virtual std::string getName();
    virtual int8_t getType();
    bool isMyPlayer();
    virtual TAVModel* getData() { return m_data; }
    void setData(TAVModel* data);
    virtual int32_t get(int32_t attrID);
    virtual void set(int32_t attrID, int32_t value);
    void add(int32_t attrID, int32_t value);
    int32_t getPowerValue(int32_t value, int16_t flat, int16_t percent);
    std::vector<TAVSkill*> getActiveSkills();  ///< The learned skills that are used in battle.
    int64_t getFullMapID();
    int32_t getTemplateMapID();

    // Where it is. Its feet stand in the middle of its cell's lower edge

    static float gridXToPixelX(int gx);
    static float gridYToPixelY(int gy);
    static int pixelXToGridX(float x);
    static int pixelYToGridY(float y);

    engine::Point getGridPosition();
    void setPositionByGrid(int gx, int gy);  ///< This and the next two also end its walk.
    void updatePixelPosByGridPos();          ///< Moves it to the cell of its record.
    void setPositionByPixel(float x, float y);
    void setSpritePosition(float x, float y);  ///< Only moves the picture, for CModelMover.
    float getWorldX() override { return m_position.x; }
    float getWorldY() override { return m_position.y; }
    bool isCollideGridByPixel(int x, int y);  ///< Within one and a half cells.
    bool isCollideGridWith(CModel* other);

    // What it does

    CModelMover* getMover() { return m_mover.get(); }
    void changeState(int8_t state);
    int8_t getState() const { return m_state; }
    static int getAniIDByState(int8_t state);
    void updateIdleAction(float seconds);
    void resetIdleTime() { m_idleTime = 0; }

    // How it looks

    QVPlayerSprite* getModelSprite() { return m_sprite; }
    void setModelSprite(QVPlayerSprite* sprite);
    void setSpriteByNPCIcon(int32_t icon);  ///< An unknown icon changes nothing.
    /// Dresses a player anew. The new sprite takes over place, direction and animation.
    void refreshSpriteByIcon(const QVIcon& icon);
    void setFlipX(bool isFlipped);
    virtual bool isVisible() { return true; }

    void update() override;
    void render() override;
    void render(float /*alpha*/) override { render(); }
    engine::Rect getBoundingBox() override;
    engine::Point getReferencePoint() override;

    // Its team

    void setTeamID(int32_t teamID);  ///< -1 for none.
    int32_t getTeamID();
    TAVTeam* getTeam();  ///< Null outside a team.
    bool hasTeam() { return getTeam() != nullptr; }
    bool isInTeam() { return getTeamID() > 0; }
    int64_t getLeaderID();  ///< -1 without a team.
    bool isTeamLeader();
    bool isTeamMember();  ///< In a team, and not its leader.
    bool isLeaderOrFollower() { return isTeamLeader() || isTeamMember(); }
    bool isTeamFull();
    void getTeamMembers(std::vector<TAVMember*>& members);
    void getTeamMembersWithoutMe(std::vector<TAVMember*>& members);
    void getTeammates(std::vector<CModel*>& models);  ///< The members on this map, the model itself included.

    // Who walks along

    virtual TAVPet* getMainBattlePet() { return nullptr; }
    virtual void setMainBattlePet(TAVPet* /*pet*/) {}
    void addHelper(TAVHelper* helper);
    void removeHelper(TAVHelper* helper);
    void removeHelperByID(int32_t helperID);
    std::vector<engine::Ref<TAVHelper>> getHelperList();
    bool hasHelper();

    // Call these when a name has changed. They write the name over a player anew
    virtual void updateNameLabel() {}
    virtual void refreshGuildName() {}
    void updateGuildLabel() { refreshGuildName(); }

    virtual std::string toString();

protected:
    /// The own player's guild, while there is a fight for this territory; null in peace, and without a guild.
    static const TAVMyGuildData* getFightingGuild();

    engine::Ref<TAVModel> m_data;
    engine::Ref<QVPlayerSprite> m_sprite;
    engine::Point m_position;

private:
    void showState();

    float m_idleTime = 0;
    float m_nextIdle = 0;  // when it looks around again
    int8_t m_state = None;
    std::unique_ptr<CModelMover> m_mover;
};
