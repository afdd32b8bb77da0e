/*
 * Keeps its arguments for a later draw, except the depth, which is dropped; of the quads it keeps
 * only the pointer.
 */
#include "platform/engine/draw/QuadCommand.h"

namespace engine {

void QuadCommand::init(float /*depth*/, unsigned glTexture, Program* program, const BlendFunc& blend,
                       const Quad* quads, int count, const Matrix& modelView) {
    m_glTexture = glTexture;
    m_program = program;
    m_blend = blend;
    m_quads = quads;
    m_count = count;
    m_modelView = modelView;
}

}  // namespace engine
