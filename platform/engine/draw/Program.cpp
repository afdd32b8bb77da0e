/*
 * Builds one GL program that multiplies the texture's colour by the vertex colour, and makes it
 * current together with a projection. `build` needs a current GL context and must run before
 * `use`, which relies on the program name and the uniform location that it stores.
 */
#include "platform/engine/draw/Program.h"

#include <GLES2/gl2.h>

#include "platform/engine/base/Log.h"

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

void attachShader(unsigned program, unsigned kind, const char* source) {
    const unsigned shader = glCreateShader(kind);
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    glAttachShader(program, shader);
    glDeleteShader(shader);  // goes with its program
}

}  // namespace

void Program::build() {
    m_glName = glCreateProgram();
    attachShader(m_glName, GL_VERTEX_SHADER, kVertexShader);
    attachShader(m_glName, GL_FRAGMENT_SHADER, kFragmentShader);
    // Bindings take effect at the next link, so they must come before glLinkProgram. They let the
    // enum values serve as attribute indices without asking the program for them.
    glBindAttribLocation(m_glName, Position, "a_position");
    glBindAttribLocation(m_glName, Color, "a_color");
    glBindAttribLocation(m_glName, TexCoord, "a_texCoord");
    glLinkProgram(m_glName);
    int linked = 0;
    glGetProgramiv(m_glName, GL_LINK_STATUS, &linked);
    if (!linked) log("[Error]Program::build, the driver refuses the shaders");
    m_matrixUniform = glGetUniformLocation(m_glName, "u_matrix");
}

void Program::use(const Matrix& projection) const {
    const auto& [a, b, c, d, tx, ty] = projection;
    // Column by column, as GL expects without transposing: x becomes a*x + c*y + tx, and y becomes
    // b*x + d*y + ty.
    const float columns[] = {a, b, 0, c, d, 0, tx, ty, 1};
    glUseProgram(m_glName);
    glUniformMatrix3fv(m_matrixUniform, 1, GL_FALSE, columns);
}

}  // namespace engine
