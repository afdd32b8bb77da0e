#pragma once

#include <cstdint>

#include "platform/engine/base/Object.h"

class QVGameMap;

/// Something that a map's file has placed: a picture or an NPC.
class QVGameMapObject : public engine::Object {
public:
    enum Type { Image = 2, NPC = 4 };

    int getType() const { return m_type; }
    void setup(QVGameMap* map) {
        m_map = map;
        setupLogic();
    }

protected:
    explicit QVGameMapObject(Type type) : m_type(type) {}
    virtual void setupLogic() = 0;
    void copyFrom(const QVGameMapObject& other) {
        m_x = other.m_x;
        m_y = other.m_y;
        m_width = other.m_width;
        m_height = other.m_height;
        m_code = other.m_code;
    }

    QVGameMap* m_map = nullptr;  // it owns the object
    int m_type;
    int m_x = 0;  // world pixels
    int m_y = 0;
    int m_width = 0;
    int m_height = 0;
    int8_t m_code = 0;  // QVTrans
};
