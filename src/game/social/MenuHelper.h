#pragma once

#include <string>
#include <vector>

class TAVMember;

/// What the menus about other players offer.
class MenuHelper {
public:
    static void getMyTeamMenuList(const TAVMember* member, std::vector<std::string>& list);  ///< Adds to it.
};
