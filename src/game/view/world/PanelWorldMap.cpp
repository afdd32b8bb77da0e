/*
 * Lets the player pick a place on the world map and takes him there. A press on an area opens a
 * popup with its maps, and the popup reports the chosen one to onMapAreaClick. That asks a
 * question and keeps the goal in m_mapArea until confrimOkPressed starts the trip. Each way out of
 * this view ends in TAVSceneManager::gotoWorld.
 */
#include "game/view/world/PanelWorldMap.h"

#include "game/data/config/TAVConfig.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/msg/TAVMsgJump.h"
#include "game/net/requests/BattleRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/team/MayWalk.h"
#include "game/view/widget/Effects.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/MapAreaPopup.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/MapAreaManager.h"
#include "platform/engine/input/KeyListener.h"

using engine::formatted;

namespace {

// Goes out as the tag of the confirm dialog and comes back in confrimOkPressed, which chooses the
// trip by it.
enum Question { ReturnToTown = 0, Teleport = 1, Walk = 2 };

}  // namespace

const LayoutBindings<PanelWorldMap> PanelWorldMap::s_bindings = {
    member("labelMap", &PanelWorldMap::m_labelMap),
    handler("onClosePressed", &PanelWorldMap::onClosePressed),
    handler("onMapPressed", &PanelWorldMap::onMapPressed),
    handler("onCityPressed", &PanelWorldMap::onCityPressed),
};

PanelWorldMap::PanelWorldMap() {
    setKeypadEnabled(true);
}

void PanelWorldMap::onLoadCompleted() {
    if (!m_labelMap) return;
    // The tables of names and areas are asked by template ID, so the ID of the current map is
    // turned into one first.
    const int map = TAVMapInfo::getTemplateID(CWorld::instance()->getMapID());
    const std::string name = CGameData::instance()->getMapName(map);
    setText(m_labelMap, TAVConfig::isDebug ? formatted("%s[%d]", name.c_str(), map) : name);
    // The area's number is also the tag of its button. A map that belongs to no area makes nothing
    // pulse.
    if (const MapArea* area = MapAreaManager::instance()->getMapArea(map))
        Effects::createScaleAction(childByTag(area->areaID));
}

// ---- Where to go

void PanelWorldMap::onMapPressed(engine::Object* sender) {
    const auto* button = dynamic_cast<engine::Control*>(sender);
    if (!button) return;
    std::vector<MapArea*> maps;
    // The button's tag is the number of its area.
    MapAreaManager::instance()->getMapListByAreaID(static_cast<int16_t>(button->tag()), maps);
    const auto popup = engine::adopt(new MapAreaPopup);
    popup->setListener(this);
    popup->setMapAreaList(maps);
    addChild(popup);
}

void PanelWorldMap::onMapAreaClick(MapArea* area) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!area || !player) return;
    // With a reqLevel of 30, level 29 gets the toast and level 30 goes on to the question.
    if (player->get(TAVAttrID::Level) < area->reqLevel)
        return Toasts::showToastText(formatted("达到%d级才能去该地图", area->reqLevel));
    // VIP level 1 is enough to teleport. Level 0 has to walk.
    const bool isVip = player->getRealVipLevel() >= 1;
    Popups::showConfirm(isVip ? Teleport : Walk,
                        formatted(isVip ? "确认传送到 %s ?" : "确认寻路到 %s ?", area->mapName.c_str()),
                        this);
    // The answer comes later and carries only the question's tag, so teleport and walk read the
    // goal from here.
    setMapArea(area);
}

void PanelWorldMap::onCityPressed() {
    Popups::showConfirm(ReturnToTown, "确认回城 ?", this);
}

// ---- On the way

void PanelWorldMap::confrimOkPressed(PanelConfirm* dialog) {
    switch (dialog->tag()) {
        case ReturnToTown:
            BattleRequests::sendTown();
            return TAVSceneManager::gotoWorld();
        case Teleport:
            return teleport();
        case Walk:
            return walk();
        default:
            return;
    }
}

void PanelWorldMap::teleport() {
    if (!m_mapArea) return;
    TravelRequests::sendJump(TAVMsgJump::Transport, m_mapArea->mapID, m_mapArea->gx, m_mapArea->gy);
    TAVSceneManager::gotoWorld();
}

void PanelWorldMap::walk() {
    if (!m_mapArea || !mayWalk()) return;
    TAVSceneManager::gotoWorld();  // first, so that the world scene shows the walk
    FindPathMgr::instance()->startFindPath(m_mapArea->mapID, m_mapArea->gx, m_mapArea->gy);
}

// ---- Back

void PanelWorldMap::onClosePressed() {
    TAVSceneManager::gotoWorld();
}

void PanelWorldMap::onKeyReleased(int code) {
    // Unless takeKey allows it, no key does anything here, not even the back key.
    if (!ClosePopMgr::instance()->takeKey()) return engine::log("Ignore!");
    if (code == engine::kBackKey) TAVSceneManager::gotoWorld();
}
