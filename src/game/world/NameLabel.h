#pragma once

#include <string>

#include "platform/engine/base/Weak.h"
#include "platform/engine/text/Label.h"

class TAVMyGuildData;

/// The name over a model on the map, and the name of his guild above it.
///
/// The label belongs to the info node, which is removed while the model is out of sight. Without a label, the
/// other operations do nothing.
class NameLabel {
public:
    static constexpr float PLAYER_HEIGHT = 120;  ///< The height of the name over a player.

    engine::Node* makeInfoNode(const std::string& name, float height);  ///< Makes a new label at this height.

    void setName(const std::string& name);
    void setGuild(const TAVMyGuildData* guild);  ///< Null for none.
    void showEnemy();                            ///< In red.

private:
    engine::Weak<engine::Label> m_label;
};
