/*
 * Names the account's fields for a visitor, in record order, so that one list describes the
 * record.
 */
#include "game/data/login/TAVUser.h"

void TAVUser::fields(FieldVisitor& visit) {
    visit("m_uid", m_uid);
    visit("m_channelId", m_channelId);
    visit("m_channelUid", m_channelUid);
    visit("m_zone", m_zone);
    visit("m_cpId", m_cpId);
    visit("m_imei", m_imei);
    visit("m_createTime", m_createTime);
}
