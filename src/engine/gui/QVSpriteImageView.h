#pragma once

#include <cstdint>

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Node.h"

class QVIcon;
class QVPlayerSprite;

/// Shows a character in a view: the player, somebody else, or an NPC. Each call of a `setWith...` builds the
/// figure anew; one that can't be built leaves the view empty.
class QVSpriteImageView : public engine::Node {
public:
    /// What of the character shows. Any other number moves as on the map.
    enum Type : int32_t {
        HEAD = 0,
        HEAD_TOO = 1,
        PORTRAIT = 2,
        FIGURE = 3,
    };

    static QVSpriteImageView* create();
    QVSpriteImageView();

    void setSpriteType(Type type);
    void setWithIcon(const QVIcon& icon);  ///< With its mount, if it rides.
    void setWithIconID(int iconId);        ///< Of an NPC or a pet.
    void setWithNPCID(int npcId);
    void setFlipX(bool flipped);  ///< Looks the other way.

private:
    void show(QVPlayerSprite* sprite);

    Type m_type = PORTRAIT;
    engine::Weak<QVPlayerSprite> m_sprite;
};
