/*
 * Turns a point on the map into a move of the own player and a mark on the ground. A model at the
 * point is followed as the target, a free cell is walked to, and a blocked cell only shows a
 * cross. There is one mark at a time: creating one removes the last, and it joins the map only
 * when it gets a position. update() takes it away when the walk is done or its time is up.
 */
#include "game/world/TAVPlayerMoveController.h"

#include "engine/graphics/QVCamera.h"
#include "engine/sprite/QVSprite.h"
#include "game/world/CModelMover.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/QVMapRenderNode.h"
#include "game/world/TAVPlayerCollisionHandler.h"

namespace {

constexpr float kRefusalTime = 0.3F;

// Files and animations of the marks
constexpr int kGroundMarks = 9;
enum GroundMark { Splash = 0, Goal = 1, Cross = 2 };
constexpr int kPersonMarks = 16;
enum PersonMark { Ring = 0, Arrow = 1 };

}  // namespace

// The ground node holds the mark too, so releasing the reference alone would leave it on the map.
TAVPlayerMoveController::~TAVPlayerMoveController() {
    removeIndicator();
}

void TAVPlayerMoveController::onMove(float x, float y) {
    CWorld* world = CWorld::instance();
    // A model wins over the cell beneath it, even if that cell is blocked.
    if (CModel* model = world->getModelByWorldPosition(x, y)) return moveToModel(model);
    const int gx = CModel::pixelXToGridX(x);
    const int gy = CModel::pixelYToGridY(y);
    if (!world->isBlock(gx, gy)) return moveToPosition(gx, gy);
    createCannotMoveIndicator();
    setIndicatorPosition(gx, gy);
}

void TAVPlayerMoveController::moveToModel(CModel* model) {
    // Without this, tapping the NPC touched last would lead to him but not begin his event again.
    // It also ends the pause between attacks.
    CWorld::instance()->getCollisionHandler()->forgetLastTouched();
    // Removes the old mark even if the player can't walk. The new one is then never given a
    // position, so it doesn't appear.
    createSelectNPCIndicator();
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player || player->isTeamMember()) return;
    player->setTargetModel(model);
    const CModelMover::Cell cell = model->getMover()->getCell();
    player->getMover()->initMove(cell.x, cell.y);
    setIndicatorPosition(cell.x, cell.y);
}

void TAVPlayerMoveController::moveToPosition(int gx, int gy) {
    createNormalIndicator();
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player || player->isTeamMember()) return;
    // A target left from an earlier tap would keep the collision handler from checking the other
    // NPCs and players.
    player->clearTargetModel();
    player->getMover()->initMove(gx, gy);
    setIndicatorPosition(gx, gy);
}

void TAVPlayerMoveController::update(float seconds) {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    // Marks of a walk have no time limit, and the cross doesn't depend on the walk; each kind ends
    // by its own condition.
    if (m_staysWhileWalking && player && player->getMover()->isMoveDone()) removeIndicator();
    if (m_timeLeft <= 0) return;
    m_timeLeft -= seconds;
    if (m_timeLeft <= 0) removeIndicator();
}

// ---- The mark

void TAVPlayerMoveController::removeIndicator() {
    if (m_indicator) m_indicator->removeFromParent();
    m_indicator = nullptr;
    m_staysWhileWalking = false;
    // Both conditions are reset, so the next mark doesn't inherit the end of this one.
    m_timeLeft = 0;
}

void TAVPlayerMoveController::createNormalIndicator() {
    createIndicator();
    addSprite(kGroundMarks, Goal);
    m_staysWhileWalking = true;
}

void TAVPlayerMoveController::createSelectNPCIndicator() {
    createIndicator();
    addSprite(kPersonMarks, Ring);
    addSprite(kPersonMarks, Arrow);
    m_staysWhileWalking = true;
}

void TAVPlayerMoveController::createCannotMoveIndicator() {
    createIndicator();
    addSprite(kGroundMarks, Cross);
    // At 0.1 seconds a frame, the cross is gone after about three updates.
    m_timeLeft = kRefusalTime;
}

void TAVPlayerMoveController::createIndicator() {
    removeIndicator();
    m_indicator = engine::Node::create();
    // Every mark begins with the splash, which gets a loop limit of 1; the other sprites pass 0.
    addSprite(kGroundMarks, Splash, 1);
}

void TAVPlayerMoveController::addSprite(int file, int animation, int loops) {
    QVSprite* sprite = QVSprite::create();
    // If a file fails to load, the mark simply lacks that sprite.
    if (!sprite->initWithFile("ani/sp_" + std::to_string(file) + ".ani")) return;
    sprite->setCurrentAnimationIndex(animation);
    sprite->setLoopLimit(loops);
    sprite->setState(QVSprite::State::Playing);
    sprite->setDrawSpace(QVSpace::World);
    m_indicator->addChild(sprite);
}

void TAVPlayerMoveController::setIndicatorPosition(int gx, int gy) {
    const QVMapRenderNode* map = CWorld::instance()->getMapRenderNode();
    if (!m_indicator || !map) return;
    const auto grid = static_cast<float>(CModel::PIXELS_PER_GRID);
    const float zoom = QVCamera::instance()->getZoom();
    // Half a grid is added to reach the middle of the cell: at zoom 1, cell (2, 3) lies 2.5 grids
    // along x and -3.5 along y. The sign turns because rows count against the node's y axis.
    m_indicator->setPosition((static_cast<float>(gx) + 0.5F) * grid * zoom,
                             -(static_cast<float>(gy) + 0.5F) * grid * zoom);
    // Added on the first positioning only; a later call just moves it.
    if (!m_indicator->parent()) map->getRenderer()->getGroundNode()->addChild(m_indicator);
}
