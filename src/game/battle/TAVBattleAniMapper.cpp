/*
 * Translates motion types to the numbers in the figures' files and back, with one table for people
 * and one for the rest. A type is the index into a table, and the entry is the file's number. The
 * table is chosen by the model type, or by the fighter on a position and his costume.
 */
#include "game/battle/TAVBattleAniMapper.h"

#include <algorithm>
#include <iterator>
#include <span>

#include "game/battle/TAVBattle.h"

namespace {

constexpr int kPlayerIDs[] = {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12};
// Stand, type 0, has number 3 here, and Run, type 8, has 11. The numbers 0 to 2 don't occur, so
// `typeOf` gives -1 for them.
constexpr int kNPCIDs[] = {3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15, 13, 14};

int idOf(std::span<const int> ids, int type) {
    constexpr int kUnknown = 999;
    // A negative type must be refused before the cast, which would turn it into a huge index.
    return type >= 0 && type < std::ssize(ids) ? ids[static_cast<size_t>(type)] : kUnknown;
}

int typeOf(std::span<const int> ids, int id) {
    const auto found = std::ranges::find(ids, id);
    return found == ids.end() ? -1 : static_cast<int>(found - ids.begin());
}

bool wearsCostume(const CBattleModel& model) {
    return model.getIcon() && model.getIcon()->get(QVIcon::Npc) > 0;
}

/// A costume that hides its wearer has the motions of an NPC.
bool isDrawnAsPerson(const CBattleModel& model) {
    return model.isPerson() && !wearsCostume(model);
}

}  // namespace

int TAVBattleAniMapper::getPlayerAniID(int type) {
    return idOf(kPlayerIDs, type);
}

int TAVBattleAniMapper::getNPCAniID(int type) {
    return idOf(kNPCIDs, type);
}

int TAVBattleAniMapper::getPlayerAniType(int id) {
    return typeOf(kPlayerIDs, id);
}

int TAVBattleAniMapper::getNPCAniType(int id) {
    return typeOf(kNPCIDs, id);
}

int TAVBattleAniMapper::getAniType(int id, int8_t modelType) {
    const bool isPerson = modelType == TAVBattleModel::Player || modelType == TAVBattleModel::None;
    return isPerson ? getPlayerAniType(id) : getNPCAniType(id);
}

int TAVBattleAniMapper::getAniID(int type, int8_t position) {
    const CBattleModel* model = TAVBattle::instance()->getModel(position);
    return model && isDrawnAsPerson(*model) ? getPlayerAniID(type) : getNPCAniID(type);
}

int TAVBattleAniMapper::getFashionAniID(int value, int8_t position) {
    const CBattleModel* model = TAVBattle::instance()->getModel(position);
    // The value can be used as a type because in `kPlayerIDs` number and type are equal.
    return model && wearsCostume(*model) ? getNPCAniID(value) : value;
}
