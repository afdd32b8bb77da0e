#pragma once

class TAVModel;
class TAVTeam;

/// What two players may ask of each other. False when one of them is null.
class ModelRelHelper {
public:
    static bool inSameMap(const TAVModel* a, const TAVModel* b);
    static TAVTeam* getTeam(const TAVModel* model);  ///< Null outside a team.

    /// `a` challenges `b` to a fight. A player in a team must be its leader.
    static bool canRequestPK(const TAVModel* a, const TAVModel* b);
    static bool canInviteTeam(const TAVModel* a, const TAVModel* b);  ///< Into the team of `a`, or a new one.
    static bool canJoinTeam(const TAVModel* a, const TAVModel* b);    ///< The team of `b`.

    static bool inSameTeam(const TAVModel* a, const TAVModel* b);
    static bool teamLeader(const TAVModel* a);
    static bool canOperationalMember(const TAVModel* a, const TAVModel* b);  ///< `a` leads the team of `b`.
};
