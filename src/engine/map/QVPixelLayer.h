#pragma once

#include <vector>

#include "engine/map/QVGameMapObject.h"
#include "engine/map/QVLayer.h"
#include "platform/engine/base/Ref.h"

class QVMapRenderable;

/// Things that stand anywhere on the map, not just in cells.
class QVPixelLayer : public QVLayer {
public:
    using ObjectList = std::vector<engine::Ref<QVGameMapObject>>;

    QVPixelLayer() : QVPixelLayer(Pixel) {}

    virtual void addObjectList(const ObjectList& objects);
    virtual std::vector<QVMapRenderable*> getRenderableList();  ///< The layer keeps them alive.

    bool addObject(QVGameMapObject* object);  ///< False when it is in the layer already.
    bool removeObject(QVGameMapObject* object);
    const ObjectList& getObjectList() const { return m_objects; }

protected:
    explicit QVPixelLayer(Type type) : QVLayer(type) {}

    ObjectList m_objects;
};

/// The layer of everybody who walks. Earlier layers of the file are drawn behind them, later layers in front.
class QVPlayerLayer : public QVPixelLayer {
public:
    QVPlayerLayer() : QVPixelLayer(Player) {}
};
