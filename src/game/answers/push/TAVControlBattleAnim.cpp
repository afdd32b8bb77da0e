/*
 * Reads the animations of a battle round and passes them on for showing. parseDataBlock() builds
 * one object per entry, a plan or an effect by its type. From there two ways lead on: execute()
 * queues an action for the running battle, while playIn() gives the same list straight to a
 * replay.
 */
#include "game/answers/push/TAVControlBattleAnim.h"

#include "engine/util/QVDataBlock.h"
#include "game/battle/BattleAniPlay.h"
#include "game/battle/QVAnimAffect.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVUpdateBattleAnimAction.h"
#include "game/data/RecordText.h"
#include "game/data/TAVActionManager.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

namespace {

// These numbers come from the data, so they must stay as they are.
enum AnimType : int8_t { Plan = 0, Affect = 1 };

// Returns null for an unknown type, which the caller has to expect. With null bytes the object is
// still returned, but unfilled.
Ref<QVAnim> createAnimObject(int8_t type, const uint8_t* bytes, int32_t length) {
    Ref<QVAnim> anim;
    if (type == Plan) {
        anim = engine::adopt(new QVAnimPlan);
    } else if (type == Affect) {
        anim = engine::adopt(new QVAnimAffect);
    } else {
        log("createAnimObject: this is impossible. type=%d", type);
        return nullptr;
    }
    if (bytes) anim->fromBytes(bytes, static_cast<uint32_t>(length));
    log("QVAnimAffect %s", anim->toString().c_str());  // also for a QVAnimPlan
    return anim;
}

}  // namespace

std::string TAVControlBattleAnim::toString() {
    std::string text = RecordText("BattleAnim " + TAVControl::toString())
                           .add("m_nextRound", m_nextRound)
                           .add("numAnim", animList.size());
    text += "\n";
    for (const Ref<QVAnim>& anim : animList) text += anim->toString();
    return text;
}

void TAVControlBattleAnim::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_nextRound = in->readByte();
    readAnimList(*in);
}

void TAVControlBattleAnim::execute() {
    log("TAVControlBattleAnim::execute");
    auto* action = new TAVUpdateBattleAnimAction;
    action->setRound(m_nextRound);
    // The action gets the round and the list before it is queued, since from then on the action
    // manager decides when it runs.
    action->setAnimList(animList);
    log("TAVControlBattleAnim: newRound=%d", m_nextRound);
    TAVActionManager::instance()->addAction(action);
}

void TAVControlBattleAnim::readAnimList(QVDataBlock& in) {
    const int count = in.readShort();
    log("numAnim: %d", count);
    // Ends at the announced count or at the end of the data, whichever comes first: with 5
    // announced and 3 present, 3 are read. A count of 0 or less reads none.
    for (int left = count; left > 0 && in.canReadNext(); --left) {
        const auto animType = in.readSignedByte();
        int32_t length = 0;
        // The block is taken out before its type is judged. An unknown type can therefore be
        // skipped below, and the next round of the loop starts at the next entry.
        const uint8_t* bytes = in.readDataBlock(&length);
        log("Datablock=%u animType=%d", static_cast<uint32_t>(length), animType);
        const Ref<QVAnim> anim = createAnimObject(animType, bytes, length);
        if (!anim) continue;
        log("DEBUG: animObj: %s", anim->toString().c_str());
        animList.push_back(anim);
    }
}

void TAVControlBattleAnim::playIn(BattleAniPlay& replay) const {
    replay.executeBattleAnim(static_cast<int8_t>(m_nextRound), animList);
}
