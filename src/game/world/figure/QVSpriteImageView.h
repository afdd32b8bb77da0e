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
    /// Icons stand still, with their middle at the view's position. FIGURE and every unknown number are
    /// animated, and have their feet at the view's position.
    enum Type : int32_t {
        SMALL_ICON = 0,
        SMALL_ICON_TOO = 1,
        ICON = 2,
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

    Type m_type = ICON;
    engine::Weak<QVPlayerSprite> m_sprite;
};
