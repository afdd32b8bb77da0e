#pragma once

#include "platform/engine/base/Object.h"

/// One of the layers that a map is made of.
class QVLayer : public engine::Object {
public:
    enum Type { Block = 1, Tile = 2, Pixel = 3, Player = 4 };

    Type getType() const { return m_type; }

protected:
    explicit QVLayer(Type type) : m_type(type) {}

private:
    Type m_type;
};
