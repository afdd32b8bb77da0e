#pragma once

#include <array>
#include <string>

#include "engine/sprite/QVSprite.h"

class QVIcon;

/// A person, drawn with clothes and weapons.
///
/// Sex and weapons choose the animation file, as a sword is held differently from a bow. The file draws a
/// default outfit. The sprite has its own copy of the file, in which the fragment files of the real clothes
/// replace the default ones. Monsters, and costumes that hide their wearer, have a file whose clothes can't
/// be changed.
class QVPlayerSprite : public QVSprite {
public:
    // Building a sprite. It is autoreleased. Null when its NPC or icon is unknown, or when the file of a
    // person is missing. A monster without its file becomes an empty sprite.
    static QVPlayerSprite* createPlayerSprite(const QVIcon& icon, bool isInBattle);
    static QVPlayerSprite* createPlayerSpriteByNPCIconID(int iconId);
    static QVPlayerSprite* createPlayerSpriteByNPCID(int npcId);
    /// In the default outfit, not yet moving.
    static QVPlayerSprite* createDefaultPlayerSprite(int mainType, int offType, int sex, bool isInBattle);
    static QVPlayerSprite* createDefaultPlayerSpriteWithWeapon(int mainNumber, int offNumber, int sex,
                                                               bool isInBattle);
    static QVPlayerSprite* create();  ///< Empty.
    QVPlayerSprite();
    explicit QVPlayerSprite(const std::string& path);

    // Dressing it, in the middle of an animation too.
    void updateByIcon(const QVIcon& icon);
    /// In the form that `getPlayerSpriteIcon` returns.
    virtual void updateAllFragment(const QVIcon& clothes);
    virtual void updateOneFragment(int iconType, int number);  ///< A number below 1 changes nothing.
    /// Whether the weapons in the icon need another file.
    virtual bool needSwitchSprite(const QVIcon& icon);
    virtual bool needSwitchSprite(int mainNumber, int offNumber);
    int getFragmentIndexByIconType(int iconType) const;  ///< The slot of the fragment file, or -1.
    void updateFragmentFileID(int slot, int number);
    void replaceFragmentFileID(int oldNumber, int newNumber);

    // The slots of an appearance (QVIcon).
    /// What to draw for an appearance: defaults for empty slots, and no hair under a helmet.
    static QVIcon getPlayerSpriteIcon(const QVIcon& icon);
    static void setIconToDefault(QVIcon& icon, int sex);
    static int getDefaultValue(int slot);
    static int getDefaultValue(int slot, int sex);
    static int getDefaultFragmentID(int slot);
    static int getIconValue(int value, int slot);  ///< The value, or the default for an empty slot.
    static bool hasSexPart(int slot);
    static bool isMustPart(int slot);  ///< This slot is never empty.

    // Numbers of fragment files. The range of a number says which part it draws.
    static bool isRange(int value, int low, int high) { return low <= value && value <= high; }
    static int getIconTypeByFragmentID(int number, bool isDefaultOff);  ///< -1 for an unknown number.
    static int getIconFragmentIDMappingIndex(int iconType);             ///< In the order of dressing, or -1.
    static int getWeaponTypeByIconID(int number);                       ///< 1 to 12; 0: no weapon.
    static bool isWeaponFragment(int number);
    static bool isDefaultOffFragment(int number);  ///< A default weapon in the second hand.
    static bool isShield(int number);
    static bool isShowHair(int headgear);

    // Names of animation files.
    static std::string getSpriteName(int mainType, int offType, int sex, bool isInBattle);
    static std::string getNameSexPart(int sex);
    static std::string getNameWeaponPart(int mainType, int offType);
    static std::string getNameStagePart(bool isInBattle);
    static std::string getSpriteFileNameByIconID(int iconId);

protected:
    /// For a sprite that has its own copy of a file. Finds the slot of the file for each part of the outfit.
    void setupSpriteParam(int sex, bool isInBattle, int mainType, int offType);

    int m_mainType = 0;
    int m_offType = 0;

private:
    bool initWithWeapon(int mainType, int offType, int sex, bool isInBattle);
    void initIconFragmentIDMapping();
    /// Whether the file for these two weapons has them in the other hands.
    static bool needSwitchMainOffWeapon(int mainType, int offType);

    bool m_isInBattle = false;
    int m_sex = 0;
    bool m_areWeaponsSwitched = false;
    std::array<int, 11> m_slotOfIconType;  // -1 when the file has no slot for it
};
