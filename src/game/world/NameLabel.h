#pragma once

#include <string>

#include "platform/engine/base/Weak.h"
#include "platform/engine/text/Label.h"

class TAVMyGuildData;

/// The name that hangs over somebody on the map, and that of his guild above it.
///
/// The label belongs to the info node, which goes whenever its owner is out of sight. Without one every
/// operation does nothing.
class NameLabel {
public:
    static constexpr float PLAYER_HEIGHT = 120;  ///< For everybody who wears what players wear.

    engine::Node* makeInfoNode(const std::string& name, float height);  ///< With a new label, so high up.

    void setName(const std::string& name);
    void setGuild(const TAVMyGuildData* guild);  ///< Null for none.
    void showEnemy();                            ///< In red.

private:
    engine::Weak<engine::Label> m_label;
};
