/*
 * Connects a model's record, sprite and mover. Each frame, update() first runs the idle animation
 * and then lets the mover walk once per tick; the mover writes cells back through set() and moves
 * the picture through setSpritePosition(). Placing a model goes the other way: the record and the
 * mover get the new cell first, then the sprite follows. State changes go through changeState(),
 * which picks the animation. Team questions are answered from the team id in the record, by way of
 * TeamManager.
 */
#include "game/world/CModel.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <mutex>

#include "engine/graphics/QVCamera.h"
#include "engine/util/QVConfigManager.h"
#include "engine/util/QVMathUtil.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/QVIcon.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVMember.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CModelMover.h"
#include "game/world/CWorld.h"
#include "game/world/TeamManager.h"
#include "game/world/figure/MountSprite.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"

using engine::log;

namespace {

constexpr int kDesignPixelsPerGrid = 32;
// With cells of 32 pixels, this reaches 48 pixels.
constexpr float kReachInGrids = 1.5F;
// Seconds between two looks around. The longest pause itself is never chosen.
constexpr int kShortestPause = 10;
constexpr int kLongestPause = 21;

/// The size of a cell in pixels. Only right when the start-up has set the scale.
int scaledPixelsPerGrid() {
    // A scale of 0 or less counts as 1. The product is cut to whole pixels: 1.5 gives cells of 48
    // pixels.
    const float scale = QVConfigManager::instance()->getInverseContentScale();
    return static_cast<int>(kDesignPixelsPerGrid * (scale > 0 ? scale : 1));
}

}  // namespace

int CModel::PIXELS_PER_GRID = kDesignPixelsPerGrid;
const int CModel::FRAMES_PER_GRID = 6;

CModel::CModel() : CModel(nullptr) {}

// A null record is replaced by a new, empty one. setData(nullptr) can still take it away later,
// which is why the methods below check m_data.
CModel::CModel(TAVModel* data)
    : m_data(data ? engine::Ref<TAVModel>(data) : engine::adopt(new TAVModel)),
      m_mover(std::make_unique<CModelMover>(this)) {
    // The scale is read when the first model is made, and only then. Until that moment
    // PIXELS_PER_GRID is 32, and a later change of the scale doesn't reach it.
    static std::once_flag isScaled;
    std::call_once(isScaled, [] { PIXELS_PER_GRID = scaledPixelsPerGrid(); });
}

// It stands here and not in the header, because unique_ptr needs the full CModelMover to delete
// it.
CModel::~CModel() = default;

// ---- Who it is

int64_t CModel::getModelID() {
    return m_data ? m_data->m_id : 0;
}

std::string CModel::getName() {
    return m_data ? m_data->m_name : "";
}

int8_t CModel::getType() {
    return m_data ? static_cast<int8_t>(m_data->m_type) : int8_t{OwnPlayer};
}

bool CModel::isMyPlayer() {
    return getFullModelID() == CWorld::instance()->getMyModelID();
}

void CModel::setData(TAVModel* data) {
    m_data = data;
}

int32_t CModel::get(int32_t attrID) {
    return m_data ? m_data->get(attrID) : 0;
}

void CModel::set(int32_t attrID, int32_t value) {
    if (m_data) m_data->set(attrID, value);
}

void CModel::add(int32_t attrID, int32_t value) {
    if (m_data) m_data->add(attrID, value);
}

int32_t CModel::getPowerValue(int32_t value, int16_t flat, int16_t percent) {
    return m_data ? m_data->getPowerValue(value, flat, percent) : 0;
}

std::vector<TAVSkill*> CModel::getActiveSkills() {
    constexpr int8_t kInBattle = 1;
    std::vector<TAVSkill*> skills;
    if (!m_data) return skills;
    for (const auto& [id, learned] : m_data->getSkillHash()) {
        // A learned entry can lack its skill, and is then left out. The list holds bare pointers,
        // which don't keep the skills alive.
        TAVSkill* skill = learned->getSkill();
        if (skill && skill->useType == kInBattle) skills.push_back(skill);
    }
    return skills;
}

int64_t CModel::getFullMapID() {
    return m_data ? m_data->getMap() : 0;
}

int32_t CModel::getTemplateMapID() {
    return TAVMapInfo::getTemplateID(getFullMapID());
}

const TAVMyGuildData* CModel::getFightingGuild() {
    const CWorld* world = CWorld::instance();
    const TAVMapInfo* map = world->getTAVMapInfo();
    // There is a fight only if the map's data is there, carries guild battle data and belongs to a
    // territory map.
    if (!map || !map->guildBattleData || !TAVMapInfo::isTerritoryMap(world->getMapID())) return nullptr;
    const TAVPlayer* own = world->getMyPlayerData();
    return own ? own->m_myGuildData.get() : nullptr;
}

// ---- Where it is

float CModel::gridXToPixelX(int gx) {
    // The half moves x to the middle of the cell. With 32 pixels, column 3 gives 3.5 * 32 = 112,
    // while row 3 gives 4 * 32 = 128, its lower edge.
    return (static_cast<float>(gx) + 0.5F) * static_cast<float>(PIXELS_PER_GRID);
}

float CModel::gridYToPixelY(int gy) {
    return static_cast<float>((gy + 1) * PIXELS_PER_GRID);
}

int CModel::pixelXToGridX(float x) {
    const auto grid = static_cast<float>(PIXELS_PER_GRID);
    // Turns the middle of a cell back into its column: (112 - 16) / 32 = 3. In the same way,
    // pixelYToGridY makes 128 / 32 - 1 = 3.
    return static_cast<int>((x - grid / 2) / grid);
}

int CModel::pixelYToGridY(float y) {
    return static_cast<int>(y / static_cast<float>(PIXELS_PER_GRID)) - 1;
}

engine::Point CModel::getGridPosition() {
    // Negative cells in the record are read as 0 here; get() still returns them as they are.
    return {static_cast<float>(std::max(0, get(TAVAttrID::GridX))),
            static_cast<float>(std::max(0, get(TAVAttrID::GridY)))};
}

void CModel::setPositionByGrid(int gx, int gy) {
    set(TAVAttrID::GridX, gx);
    set(TAVAttrID::GridY, gy);
    // The mover must learn the cell too, since its next path starts there. This also works without
    // a sprite, so refreshSpriteByIcon can later find the place.
    m_mover->standAt(gx, gy);
    // With an odd cell size the middle falls on half a pixel; cutting it off keeps x whole, as
    // 16.5 becomes 16.
    setSpritePosition(std::trunc(gridXToPixelX(gx)), gridYToPixelY(gy));
}

void CModel::updatePixelPosByGridPos() {
    if (!m_data) return log("updatePixelPosByGridPos: data is null");
    const int gx = get(TAVAttrID::GridX);
    const int gy = get(TAVAttrID::GridY);
    log("updatePixelPosByGridPos: gx=%d gy=%d", gx, gy);
    setPositionByGrid(gx, gy);
}

void CModel::setPositionByPixel(float x, float y) {
    const int gx = pixelXToGridX(x);
    const int gy = pixelYToGridY(y);
    set(TAVAttrID::GridX, gx);
    set(TAVAttrID::GridY, gy);
    m_mover->standAt(gx, gy);
    // The picture stays at exactly x and y, even if that is off the cell's foot point. The end of
    // the next step puts it back on a cell.
    setSpritePosition(x, y);
}

void CModel::setSpritePosition(float x, float y) {
    if (!m_sprite) return;
    m_position = {x, y};
    m_sprite->setPosition(m_position);
}

bool CModel::isCollideGridByPixel(int x, int y) {
    // The distance is checked for each axis alone, so the reach is a square. At 32 pixels a cell,
    // 48 pixels away still collides and 49 doesn't.
    const float reach = kReachInGrids * static_cast<float>(PIXELS_PER_GRID);
    const auto distance = [](float here, int there) {
        return static_cast<float>(std::abs(static_cast<int>(here) - there));
    };
    return distance(m_position.x, x) <= reach && distance(m_position.y, y) <= reach;
}

bool CModel::isCollideGridWith(CModel* other) {
    return other &&
           isCollideGridByPixel(static_cast<int>(other->getWorldX()), static_cast<int>(other->getWorldY()));
}

// ---- What it does

void CModel::changeState(int8_t state) {
    // The mover asks for Walk at the start of each step. Without this check, the walking animation
    // would begin again on every cell.
    if (state == m_state) return;
    m_state = state;
    showState();
}

void CModel::showState() {
    // The state is kept even without a sprite, and refreshSpriteByIcon shows it on the new one.
    if (!m_sprite) return;
    m_sprite->setCurrentAnimationID(getAniIDByState(m_state));
    if (m_state == Idle) m_sprite->setLoopLimit(1);  // each new animation begins without a limit
}

int CModel::getAniIDByState(int8_t state) {
    // Walk gives animation 1 and Idle gives 2. The other states share the standing animation 0.
    return state == Walk || state == Idle ? state - 1 : 0;
}

void CModel::updateIdleAction(float seconds) {
    if (m_state == Idle) {
        // Idle plays once, and its last frame leads back to Stand. No idle time is counted
        // meanwhile.
        if (m_sprite && m_sprite->isEndFrameInCurrentAnimation()) changeState(Stand);
        return;
    }
    m_idleTime += seconds;
    // m_nextIdle starts at 0, so the first call makes the model look around at once. After that,
    // the pause is drawn anew each time. Walking keeps resetting the time, so the pause counts
    // from the last step.
    if (m_idleTime < m_nextIdle) return;
    changeState(Idle);
    m_idleTime = 0;
    m_nextIdle = static_cast<float>(QVMathUtil::getRandomByRange(kShortestPause, kLongestPause));
}

// ---- How it looks

void CModel::setModelSprite(QVPlayerSprite* sprite) {
    m_sprite = sprite;
}

void CModel::setSpriteByNPCIcon(int32_t icon) {
    QVPlayerSprite* sprite = QVPlayerSprite::createPlayerSpriteByNPCIconID(icon);
    if (!sprite) return;
    sprite->setDrawSpace(QVSpace::World);
    // The sprite gets no position here. It gets one with the next call that places or moves the
    // model.
    setModelSprite(sprite);
}

void CModel::refreshSpriteByIcon(const QVIcon& icon) {
    const int mount = icon.get(QVIcon::Mount);
    // An NPC figure in the icon wins over a mount: with both set, the player is shown on foot.
    const bool isOnFoot = mount < 1 || icon.get(QVIcon::Npc) > 0;
    const engine::Ref<QVPlayerSprite> sprite = isOnFoot
                                                   ? QVPlayerSprite::createPlayerSprite(icon, false)
                                                   : MountSprite::createMountSpriteByPlayerIcon(mount, icon);
    if (!sprite) return;
    sprite->setState(QVSprite::State::Playing);
    sprite->setDrawSpace(QVSpace::World);

    // This reference keeps the old sprite alive after it is replaced, as its direction and its
    // role as camera target are still needed below.
    const engine::Ref<QVPlayerSprite> old = m_sprite;
    setModelSprite(sprite);
    // changeState() would do nothing here, since the state is the same and only the sprite is new.
    showState();
    sprite->update();
    if (!old) {
        // Without an earlier sprite, m_position was never kept up to date, so the place comes from
        // the mover's cell.
        const CModelMover::Cell cell = m_mover->getCell();
        return setPositionByGrid(cell.x, cell.y);
    }
    sprite->setMirrorX(old->isMirroredX());
    sprite->setPosition(m_position);
    QVCamera* camera = QVCamera::instance();
    // Otherwise the camera would go on following a sprite that the model no longer moves.
    if (camera->getTarget() == old) camera->setTarget(sprite);
}

void CModel::setFlipX(bool isFlipped) {
    if (m_sprite) m_sprite->setMirrorX(isFlipped);
}

void CModel::update() {
    const engine::Director* director = engine::Director::instance();
    updateIdleAction(director->frameTime());
    // A frame can hold several ticks or none. The walk advances by ticks, while the idle time
    // above is counted once a frame.
    for (int tick = 0; tick < director->ticks(); ++tick) m_mover->moveUpdate(director->frameTime());
}

void CModel::render() {
    if (m_sprite && isVisible()) m_sprite->draw();
}

engine::Rect CModel::getBoundingBox() {
    return m_sprite ? m_sprite->getBoundingBox() : m_boundingBox;
}

engine::Point CModel::getReferencePoint() {
    // Without a sprite, the last known point stays valid.
    if (m_sprite) m_referencePoint = m_position;
    return m_referencePoint;
}

// ---- Its team

void CModel::setTeamID(int32_t teamID) {
    if (m_data) m_data->setTeamID(teamID);
}

int32_t CModel::getTeamID() {
    return m_data ? m_data->getTeamID() : 0;
}

TAVTeam* CModel::getTeam() {
    return TeamManager::instance()->getTeam(getTeamID());
}

int64_t CModel::getLeaderID() {
    const TAVTeam* team = getTeam();
    return team ? team->getLeaderID() : -1;
}

bool CModel::isTeamLeader() {
    return hasTeam() && getLeaderID() == getFullModelID();
}

bool CModel::isTeamMember() {
    // isInTeam() looks only at the id. A model with a team id that TeamManager doesn't know
    // therefore counts as a member, though hasTeam() is false.
    return isInTeam() && !isTeamLeader();
}

bool CModel::isTeamFull() {
    const TAVTeam* team = getTeam();
    return team && team->isFull();
}

void CModel::getTeamMembers(std::vector<TAVMember*>& members) {
    if (const TAVTeam* team = getTeam()) team->getMembers(members);
}

void CModel::getTeamMembersWithoutMe(std::vector<TAVMember*>& members) {
    if (const TAVTeam* team = getTeam())
        team->getMembersWithoutModel(static_cast<int32_t>(getFullModelID()), members);
}

void CModel::getTeammates(std::vector<CModel*>& models) {
    std::vector<TAVMember*> members;
    getTeamMembers(members);
    for (const TAVMember* member : members) {
        // Members who aren't on this map have no model here and are skipped.
        if (CModel* model = CWorld::instance()->getModel(member->playerId)) models.push_back(model);
    }
}

// ---- Who walks along

void CModel::addHelper(TAVHelper* helper) {
    if (m_data) m_data->addHelper(helper);
}

void CModel::removeHelper(TAVHelper* helper) {
    if (m_data) m_data->removeHelper(helper);
}

void CModel::removeHelperByID(int32_t helperID) {
    if (m_data) m_data->removeHelperByID(helperID);
}

std::vector<engine::Ref<TAVHelper>> CModel::getHelperList() {
    // This is a copy of the list, so a caller can remove helpers while walking through it.
    return m_data ? m_data->m_helperList : std::vector<engine::Ref<TAVHelper>>{};
}

bool CModel::hasHelper() {
    return m_data && !m_data->m_helperList.empty();
}

std::string CModel::toString() {
    return " modelID==" + std::to_string(getModelID());
}
