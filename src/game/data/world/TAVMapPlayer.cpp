/*
 * Reads another player from bytes, partly into members and partly into attributes stored by
 * TAVAttrID. The reads share one cursor, so their order is the layout: moving or dropping one
 * shifts everything after it.
 */
#include "game/data/world/TAVMapPlayer.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"

TAVMapPlayer::TAVMapPlayer() = default;
TAVMapPlayer::~TAVMapPlayer() = default;

void TAVMapPlayer::setMainBattlePet(TAVPet* pet) {
    m_mainBattlePet = pet;
}

void TAVMapPlayer::fromBytes(const uint8_t* bytes, uint32_t length) {
    engine::log("DEBUG: TAVMapPlayer fromBytes");
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_name = in.readUTF8wL();
    set(TAVAttrID::Job, in.readByte());
    set(TAVAttrID::Level, in.readShort());
    set(TAVAttrID::Sex, in.readByte());
    m_mapID = in.readLong();
    set(TAVAttrID::GridX, in.readByte());
    set(TAVAttrID::GridY, in.readByte());
    // The icon reads from the same cursor and must use up exactly its own bytes, or Mode starts at
    // the wrong place.
    m_icon.fromBytesWithLen(in);
    set(TAVAttrID::Mode, in.readByte());
    m_teamID = in.readInt();
    m_helperList = in.readObjectList<TAVHelper>();
    m_mainBattlePet = in.readObject<TAVPet>();
    m_myGuildData = in.readObject<TAVMyGuildData>();
}
