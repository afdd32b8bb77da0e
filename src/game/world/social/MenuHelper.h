#pragma once

#include <string>
#include <vector>

class TAVMember;

/// The menus about other players. Each function adds the entries of one menu to a list.
class MenuHelper {
public:
    static constexpr const char* WRITE_MAIL = "写信";
    static constexpr const char* REMOVE_FRIEND = "删除好友";

    static void getMyTeamMenuList(const TAVMember* member, std::vector<std::string>& list);
    /// The entries are the same, whatever `isOnline` says.
    static void getRelationMenuList(bool isOnline, std::vector<std::string>& list);
};
