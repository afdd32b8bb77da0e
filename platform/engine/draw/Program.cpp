#include "platform/engine/draw/Program.h"

#include <GLES2/gl2.h>

#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Renderer.h"

namespace engine {

namespace {

constexpr const char* kVertexShader = R"(
attribute vec2 a_position;
attribute vec4 a_color;
attribute vec2 a_texCoord;
uniform mat3 u_matrix;
varying lowp vec4 v_color;
varying highp vec2 v_texCoord;
void main() {
    gl_Position = vec4((u_matrix * vec3(a_position, 1.0)).xy, 0.0, 1.0);
    v_color = a_color;
    v_texCoord = a_texCoord;
}
)";

constexpr const char* kFragmentShader = R"(
uniform sampler2D u_texture;
varying lowp vec4 v_color;
varying highp vec2 v_texCoord;
void main() {
    gl_FragColor = v_color * texture2D(u_texture, v_texCoord);
}
)";

Program* g_inUse = nullptr;

void attachShader(unsigned program, unsigned kind, const char* source) {
    const unsigned shader = glCreateShader(kind);
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    glAttachShader(program, shader);
    glDeleteShader(shader);  // goes with its program
}

}  // namespace

Program* Program::pretransformed() {
    static Program* const program = new Program(false);
    return program;
}

Program* Program::withModelView() {
    static Program* const program = new Program(true);
    return program;
}

void Program::use() {
    g_inUse = this;
    bind();
}

bool Program::isInUse() const {
    return g_inUse == this;
}

void Program::bind() {
    const int context = Renderer::instance()->glContext();
    if (context == 0) return;
    if (context != m_glContext) build();
    glUseProgram(m_glName);
}

void Program::setBuiltInUniforms() {
    const Renderer* renderer = Renderer::instance();
    if (renderer->glContext() == 0) return;
    const Matrix m = m_transforms ? renderer->projection() * renderer->modelView() : renderer->projection();
    const float columns[] = {m.a, m.b, 0, m.c, m.d, 0, m.tx, m.ty, 1};
    glUniformMatrix3fv(m_matrixUniform, 1, GL_FALSE, columns);
}

void Program::build() {
    m_glContext = Renderer::instance()->glContext();
    m_glName = glCreateProgram();
    attachShader(m_glName, GL_VERTEX_SHADER, kVertexShader);
    attachShader(m_glName, GL_FRAGMENT_SHADER, kFragmentShader);
    glBindAttribLocation(m_glName, Position, "a_position");
    glBindAttribLocation(m_glName, Color, "a_color");
    glBindAttribLocation(m_glName, TexCoord, "a_texCoord");
    glLinkProgram(m_glName);
    int linked = 0;
    glGetProgramiv(m_glName, GL_LINK_STATUS, &linked);
    if (!linked) log("[Error]Program::build, the driver refuses the shaders");
    m_matrixUniform = glGetUniformLocation(m_glName, "u_matrix");
}

}  // namespace engine
