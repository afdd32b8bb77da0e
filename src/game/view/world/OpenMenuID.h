#pragma once

/// The menus of the main screen that open one by one. The button of each menu has this number as its tag.
namespace OpenMenuID {

enum {
    Pet = 0,
    Nearby = 1,
    Player = 2,
    Schedule = 3,
    Blessing = 4,
    Blacksmith = 5,
    Trade = 6,
    Ladder = 7,
    Shop = 8,
    Guild = 9,
    Social = 10,  ///< Friends and mails.
    Count
};

}  // namespace OpenMenuID
