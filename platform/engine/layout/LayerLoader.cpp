/*
 * Creates a plain layer, whatever the parent and the reader.
 */
#include "platform/engine/layout/LayerLoader.h"

#include "platform/engine/tree/Layer.h"

namespace engine {

Node* LayerLoader::createNode(Node*, LayoutReader*) {
    return Layer::create();
}

}  // namespace engine
