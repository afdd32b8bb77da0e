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

/// The pictures that stand for a pet, and the signs that all its views share. Where there is no picture the
/// path is empty.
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

    /// Lets the player choose one of these pets, over the parent, which is best a scene or a popup: the
    /// chooser covers the screen from there. The tag tells the listener what it is about.
    static void addPetMenuView(engine::Node* parent, const std::vector<engine::Ref<TAVPet>>& pets, int tag,
                               PetMenuListener* listener);

    /// The head picture, which lies in the installed resources; null when it can't be read.
    static engine::Texture* getPetHead(int icon);

    // Signs on elements of a layout, which may be missing. Without a pet they are hidden.
    static void showSign(engine::Sprite* sprite, const std::string& path);  ///< Hidden for an empty path.
    static void showBattleMark(engine::Sprite* sprite, const TAVPet* pet);  ///< Of the own player's team.
    static void showRLevel(engine::Sprite* sprite, const TAVPet* pet);
    static void showAttackType(engine::Sprite* sprite, const TAVPet* pet);

    /// So many stars around a point of the node, and nothing else there.
    static void showStarRow(engine::Node* place, int stars, const engine::Point& middle, float step);

    /// Alone in its place, from the lower left corner on; nothing for a picture that can't be read.
    static void showHead(engine::Node* place, int icon, float scale = 1);
    /// At the foot of its place, for `showFigure`.
    static QVSpriteImageView* addFigure(engine::Node* place);
    static void showFigure(QVSpriteImageView* figure, const TAVPet* pet);
    static void putBehind(engine::Label* label, const engine::Label* text, float gap);
};
