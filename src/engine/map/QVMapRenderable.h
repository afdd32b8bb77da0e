#pragma once

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

/// Anything that a map draws: the trees and houses of its file, and everybody who walks there. All places are
/// world pixels with y down.
class QVMapRenderable {
public:
    virtual ~QVMapRenderable() { clearInfoNode(); }

    virtual void update() = 0;  ///< Once a frame, also out of sight.

    virtual void render() { render(1); }
    virtual void render(float alpha) = 0;
    virtual bool shouldDraw() { return true; }
    virtual void didDraw() { m_isDrawn = true; }
    virtual void didNotDraw() { m_isDrawn = false; }
    bool isDrawn() const { return m_isDrawn; }  ///< In the last frame.

    virtual engine::Rect getBoundingBox() { return m_boundingBox; }
    /// Where it stands. Things that stand lower on the screen cover those above.
    virtual engine::Point getReferencePoint() = 0;

    // The info node, such as a name. It shows above the map at this place while the drawable shows.
    virtual float getWorldX() = 0;
    virtual float getWorldY() = 0;
    void createInfoNode() {
        if (!m_infoNode) m_infoNode = makeInfoNode();
    }
    void clearInfoNode() {
        if (m_infoNode) m_infoNode->removeFromParent();
        m_infoNode = nullptr;
    }
    engine::Node* getInfoNode() const { return m_infoNode; }

protected:
    virtual engine::Node* makeInfoNode() { return nullptr; }

    engine::Rect m_boundingBox;
    engine::Point m_referencePoint;

private:
    engine::Ref<engine::Node> m_infoNode;
    bool m_isDrawn = false;
};
