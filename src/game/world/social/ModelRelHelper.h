#pragma once

class TAVModel;
class TAVTeam;

/// What two players may ask of each other. Without one of them the answer is no.
class ModelRelHelper {
public:
    static bool inSameMap(const TAVModel* a, const TAVModel* b);
    static TAVTeam* getTeam(const TAVModel* model);  ///< Null outside a team.

    /// A challenge. Who is in a team has to lead it.
    static bool canRequestPK(const TAVModel* a, const TAVModel* b);
    static bool canInviteTeam(const TAVModel* a, const TAVModel* b);  ///< Into a's team, or a new one.
    static bool canJoinTeam(const TAVModel* a, const TAVModel* b);    ///< That of b.

    static bool inSameTeam(const TAVModel* a, const TAVModel* b);
    static bool teamLeader(const TAVModel* a);
    static bool canOperationalMember(const TAVModel* a, const TAVModel* b);  ///< a leads b.
};
