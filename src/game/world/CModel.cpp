#include "game/world/CModel.h"

#include "engine/util/NotBuilt.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/player/TAVModel.h"
#include "game/figure/QVPlayerSprite.h"
#include "game/world/CModelMover.h"

CModel::CModel() = default;

CModel::CModel(TAVModel* /*data*/) {}

CModel::~CModel() = default;

int64_t CModel::getModelID() {
    notBuilt("CModel::getModelID");
    return 0;
}

std::string CModel::getName() {
    notBuilt("CModel::getName");
    return {};
}

int8_t CModel::getType() {
    notBuilt("CModel::getType");
    return 0;
}

bool CModel::isMyPlayer() {
    notBuilt("CModel::isMyPlayer");
    return false;
}

void CModel::setData(TAVModel* /*data*/) {
    notBuilt("CModel::setData");
}

int32_t CModel::get(int32_t /*attrID*/) {
    notBuilt("CModel::get");
    return 0;
}

void CModel::set(int32_t /*attrID*/, int32_t /*value*/) {
    notBuilt("CModel::set");
}

void CModel::add(int32_t /*attrID*/, int32_t /*value*/) {
    notBuilt("CModel::add");
}

int32_t CModel::getPowerValue(int32_t /*value*/, int16_t /*flat*/, int16_t /*percent*/) {
    notBuilt("CModel::getPowerValue");
    return 0;
}

int64_t CModel::getFullMapID() {
    notBuilt("CModel::getFullMapID");
    return 0;
}

int32_t CModel::getTemplateMapID() {
    notBuilt("CModel::getTemplateMapID");
    return 0;
}

float CModel::gridXToPixelX(int /*gx*/) {
    notBuilt("CModel::gridXToPixelX");
    return 0;
}

float CModel::gridYToPixelY(int /*gy*/) {
    notBuilt("CModel::gridYToPixelY");
    return 0;
}

int CModel::pixelXToGridX(float /*x*/) {
    notBuilt("CModel::pixelXToGridX");
    return 0;
}

int CModel::pixelYToGridY(float /*y*/) {
    notBuilt("CModel::pixelYToGridY");
    return 0;
}

engine::Point CModel::getGridPosition() {
    notBuilt("CModel::getGridPosition");
    return {};
}

void CModel::setPositionByGrid(int /*gx*/, int /*gy*/) {
    notBuilt("CModel::setPositionByGrid");
}

void CModel::updatePixelPosByGridPos() {
    notBuilt("CModel::updatePixelPosByGridPos");
}

void CModel::setPositionByPixel(float /*x*/, float /*y*/) {
    notBuilt("CModel::setPositionByPixel");
}

void CModel::setSpritePosition(float /*x*/, float /*y*/) {
    notBuilt("CModel::setSpritePosition");
}

bool CModel::isCollideGridByPixel(int /*x*/, int /*y*/) {
    notBuilt("CModel::isCollideGridByPixel");
    return false;
}

bool CModel::isCollideGridWith(CModel* /*other*/) {
    notBuilt("CModel::isCollideGridWith");
    return false;
}

void CModel::changeState(int8_t /*state*/) {
    notBuilt("CModel::changeState");
}

int CModel::getAniIDByState(int8_t /*state*/) {
    notBuilt("CModel::getAniIDByState");
    return 0;
}

void CModel::updateIdleAction(float /*seconds*/) {
    notBuilt("CModel::updateIdleAction");
}

void CModel::setModelSprite(QVPlayerSprite* /*sprite*/) {
    notBuilt("CModel::setModelSprite");
}

void CModel::refreshSpriteByIcon(const QVIcon& /*icon*/) {
    notBuilt("CModel::refreshSpriteByIcon");
}

void CModel::setFlipX(bool /*isFlipped*/) {
    notBuilt("CModel::setFlipX");
}

void CModel::update() {
    notBuilt("CModel::update");
}

void CModel::render() {
    notBuilt("CModel::render");
}

engine::Rect CModel::getBoundingBox() {
    notBuilt("CModel::getBoundingBox");
    return {};
}

engine::Point CModel::getReferencePoint() {
    notBuilt("CModel::getReferencePoint");
    return {};
}

void CModel::setTeamID(int32_t /*teamID*/) {
    notBuilt("CModel::setTeamID");
}

int32_t CModel::getTeamID() {
    notBuilt("CModel::getTeamID");
    return 0;
}

TAVTeam* CModel::getTeam() {
    notBuilt("CModel::getTeam");
    return nullptr;
}

int64_t CModel::getLeaderID() {
    notBuilt("CModel::getLeaderID");
    return 0;
}

bool CModel::isTeamLeader() {
    notBuilt("CModel::isTeamLeader");
    return false;
}

bool CModel::isTeamMember() {
    notBuilt("CModel::isTeamMember");
    return false;
}

bool CModel::isTeamFull() {
    notBuilt("CModel::isTeamFull");
    return false;
}

void CModel::getTeamMembers(std::vector<TAVMember*>& /*members*/) {
    notBuilt("CModel::getTeamMembers");
}

void CModel::getTeamMembersWithoutMe(std::vector<TAVMember*>& /*members*/) {
    notBuilt("CModel::getTeamMembersWithoutMe");
}

void CModel::getTeammates(std::vector<CModel*>& /*models*/) {
    notBuilt("CModel::getTeammates");
}

void CModel::addHelper(TAVHelper* /*helper*/) {
    notBuilt("CModel::addHelper");
}

void CModel::removeHelper(TAVHelper* /*helper*/) {
    notBuilt("CModel::removeHelper");
}

void CModel::removeHelperByID(int32_t /*helperID*/) {
    notBuilt("CModel::removeHelperByID");
}

std::vector<engine::Ref<TAVHelper>> CModel::getHelperList() {
    notBuilt("CModel::getHelperList");
    return {};
}

std::string CModel::toString() {
    notBuilt("CModel::toString");
    return {};
}

bool CModel::hasHelper() {
    notBuilt("CModel::hasHelper");
    return false;
}

int CModel::PIXELS_PER_GRID = 32;
const int CModel::FRAMES_PER_GRID = 6;
