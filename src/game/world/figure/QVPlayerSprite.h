#pragma once

#include <array>
#include <string>

#include "engine/sprite/QVSprite.h"

class QVIcon;

/// A person, drawn with what they wear.
///
/// Sex and weapons choose the animation file: one holds a sword differently from a bow. The file draws a
/// default outfit; in the sprite's own copy of it, the fragment files of what is worn take the places of the
/// default ones. Everybody else, a monster or a costume that hides its wearer, has a file that can't be
/// dressed.
class QVPlayerSprite : public QVSprite {
public:
    // Building one: autoreleased, and null when there is nothing to build it from.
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
    virtual void updateAllFragment(const QVIcon& clothes);     ///< As `getPlayerSpriteIcon` lays them out.
    virtual void updateOneFragment(int iconType, int number);  ///< A number below 1 changes nothing.
    virtual bool needSwitchSprite(const QVIcon& icon);         ///< Whether its weapons need another file.
    virtual bool needSwitchSprite(int mainNumber, int offNumber);
    int getFragmentIndexByIconType(int iconType) const;  ///< The slot of the fragment file, or -1.
    void updateFragmentFileID(int slot, int number);
    void replaceFragmentFileID(int oldNumber, int newNumber);

    // Appearances: what their slots hold.
    /// What to draw for one: the defaults where nothing is worn, and no hair below a helmet.
    static QVIcon getPlayerSpriteIcon(const QVIcon& icon);
    static void setIconToDefault(QVIcon& icon, int sex);
    static int getDefaultValue(int slot);
    static int getDefaultValue(int slot, int sex);
    static int getDefaultFragmentID(int slot);
    static int getIconValue(int value, int slot);  ///< The value, or the default when it says nothing.
    static bool hasSexPart(int slot);
    static bool isMustPart(int slot);  ///< Nobody goes without.

    // Numbers of fragment files: their range says what they dress.
    static bool isRange(int value, int low, int high) { return low <= value && value <= high; }
    static int getIconTypeByFragmentID(int number, bool isDefaultOff);  ///< -1: nothing.
    static int getIconFragmentIDMappingIndex(int iconType);             ///< In the order of dressing, or -1.
    static int getWeaponTypeByIconID(int number);                       ///< 1 to 12; 0: no weapon.
    static bool isWeaponFragment(int number);
    static bool isDefaultOffFragment(int number);  ///< What the files show in the second hand.
    static bool isShield(int number);
    static bool isShowHair(int headgear);

    // Names of animation files.
    static std::string getSpriteName(int mainType, int offType, int sex, bool isInBattle);
    static std::string getNameSexPart(int sex);
    static std::string getNameWeaponPart(int mainType, int offType);
    static std::string getNameStagePart(bool isInBattle);
    static std::string getSpriteFileNameByIconID(int iconId);

protected:
    /// For a sprite that has its own copy of a file: finds out what dresses it.
    void setupSpriteParam(int sex, bool isInBattle, int mainType, int offType);

    int m_mainType = 0;
    int m_offType = 0;

private:
    bool initWithWeapon(int mainType, int offType, int sex, bool isInBattle);
    void initIconFragmentIDMapping();
    /// Whether the file of these two shows them the other way round.
    static bool needSwitchMainOffWeapon(int mainType, int offType);

    bool m_isInBattle = false;
    int m_sex = 0;
    bool m_areWeaponsSwitched = false;
    std::array<int, 11> m_slotOfIconType;  // -1: it isn't dressed
};
