#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Label;
class Node;
class Sprite;
class Texture;
}  // namespace engine
class PetMenuListener;
class QVSpriteImageView;
class TAVPet;

/// The pictures and signs that all views about pets share. A path is empty when there is no picture.
class PetViewHelper {
public:
    static std::string getPetHeadIconFile(int icon);
    static std::string getPetHeadBgFile(int style);
    static std::string getBornIconPath(int birthPlace);
    static std::string getTypeIconPath(int atkType);
    static std::string getJobIconPath(int job);
    static std::string getRaceIconPath(int race);
    static std::string getBattlePetBattleInfoIconPath(bool isMain);
    static std::string getPetRLevelPath(int8_t rLevel);
    static std::string getPetMainOffSignFile(bool isMain);

    /// Opens a PetMenuView over the parent, where the player chooses one of these pets. The parent should be
    /// a scene or a popup, so that the menu covers the screen. The tag tells the listener the purpose of the
    /// choice.
    static void addPetMenuView(engine::Node* parent, const std::vector<engine::Ref<TAVPet>>& pets, int tag,
                               PetMenuListener* listener);

    /// The picture of the head, from the installed resources. Null when it can't be read.
    static engine::Texture* getPetHead(int icon);

    // These set a sign on an element of a layout. The element can be null. Without a pet the sign is hidden.
    static void showSign(engine::Sprite* sprite, const std::string& path);  ///< Hidden for an empty path.
    /// Shows whether the pet fights, and whether it is the player's main pet.
    static void showBattleMark(engine::Sprite* sprite, const TAVPet* pet);
    static void showRLevel(engine::Sprite* sprite, const TAVPet* pet);
    static void showAttackType(engine::Sprite* sprite, const TAVPet* pet);

    /// Shows this number of stars in a row, with `middle` as its centre. Removes everything else from the
    /// node.
    static void showStarRow(engine::Node* place, int stars, const engine::Point& middle, float step);

    /// Shows the head in the lower left corner of the node, and removes everything else. When the picture
    /// can't be read, the node stays empty.
    static void showHead(engine::Node* place, int icon, float scale = 1);
    /// Adds an empty figure at the lower edge of the node. `showFigure` fills it.
    static QVSpriteImageView* addFigure(engine::Node* place);
    static void showFigure(QVSpriteImageView* figure, const TAVPet* pet);
    static void putBehind(engine::Label* label, const engine::Label* text, float gap);
};
