/*
 * Keeps a layer's objects as an ordered list of references and picks out the ones that can be
 * drawn.
 */
#include "engine/map/QVPixelLayer.h"

#include <algorithm>

#include "engine/map/QVMapRenderable.h"

void QVPixelLayer::addObjectList(const ObjectList& objects) {
    m_objects.insert(m_objects.end(), objects.begin(), objects.end());
}

bool QVPixelLayer::addObject(QVGameMapObject* object) {
    if (!object || std::find(m_objects.begin(), m_objects.end(), object) != m_objects.end()) return false;
    m_objects.push_back(object);
    return true;
}

bool QVPixelLayer::removeObject(QVGameMapObject* object) {
    // addObjectList() doesn't look for duplicates, so an object may be listed twice; this erases
    // every entry of it.
    return std::erase(m_objects, object) > 0;
}

std::vector<QVMapRenderable*> QVPixelLayer::getRenderableList() {
    std::vector<QVMapRenderable*> list;
    for (const engine::Ref<QVGameMapObject>& object : m_objects) {
        if (auto* renderable = dynamic_cast<QVMapRenderable*>(object.get())) list.push_back(renderable);
    }
    return list;
}
