/*
 * Defines functions under the names of the GL functions, so that the program's calls land here
 * first; each adds one to a shared counter and passes its arguments on to the driver. The same
 * route lets glBufferData append vertex bytes to a vector that the caller has lent. SDL looks its
 * functions up by name instead of linking to them, so a function that runs at load time and a
 * replacement for eglGetProcAddress lead it here too. Counter and vector have no lock: draw and
 * read them on one thread.
 */
#include "benchmarks/support/CountedGl.h"

#include <EGL/egl.h>
#include <GLES2/gl2.h>
#include <dlfcn.h>

#include <cstdlib>

namespace {
long g_calls = 0;
// Null while nothing is copied.
std::vector<char>* g_vertices = nullptr;
}  // namespace

// Each function counts itself and goes on to the driver's one of the same name.
#define COUNTED(name, parameters, arguments)                                                    \
    extern "C" void name parameters {                                                           \
        static const auto next = reinterpret_cast<void(*) parameters>(dlsym(RTLD_NEXT, #name)); \
        ++g_calls;                                                                              \
        next arguments;                                                                         \
    }

// Only the functions in this list and glBufferData are counted. Others, such as glFinish, go
// straight to the driver.
COUNTED(glActiveTexture, (GLenum a), (a))
COUNTED(glBindBuffer, (GLenum a, GLuint b), (a, b))
COUNTED(glBindFramebuffer, (GLenum a, GLuint b), (a, b))
COUNTED(glBindTexture, (GLenum a, GLuint b), (a, b))
COUNTED(glBlendEquation, (GLenum a), (a))
COUNTED(glBlendEquationSeparate, (GLenum a, GLenum b), (a, b))
COUNTED(glBlendFunc, (GLenum a, GLenum b), (a, b))
COUNTED(glBlendFuncSeparate, (GLenum a, GLenum b, GLenum c, GLenum d), (a, b, c, d))
COUNTED(glBufferSubData, (GLenum a, GLintptr b, GLsizeiptr c, const void* d), (a, b, c, d))
COUNTED(glClear, (GLbitfield a), (a))
COUNTED(glClearColor, (GLfloat a, GLfloat b, GLfloat c, GLfloat d), (a, b, c, d))
COUNTED(glDisable, (GLenum a), (a))
COUNTED(glDisableVertexAttribArray, (GLuint a), (a))
COUNTED(glDrawArrays, (GLenum a, GLint b, GLsizei c), (a, b, c))
COUNTED(glDrawElements, (GLenum a, GLsizei b, GLenum c, const void* d), (a, b, c, d))
COUNTED(glEnable, (GLenum a), (a))
COUNTED(glEnableVertexAttribArray, (GLuint a), (a))
COUNTED(glScissor, (GLint a, GLint b, GLsizei c, GLsizei d), (a, b, c, d))
COUNTED(glUniform1i, (GLint a, GLint b), (a, b))
COUNTED(glUniform4f, (GLint a, GLfloat b, GLfloat c, GLfloat d, GLfloat e), (a, b, c, d, e))
COUNTED(glUniformMatrix3fv, (GLint a, GLsizei b, GLboolean c, const GLfloat* d), (a, b, c, d))
COUNTED(glUniformMatrix4fv, (GLint a, GLsizei b, GLboolean c, const GLfloat* d), (a, b, c, d))
COUNTED(glUseProgram, (GLuint a), (a))
COUNTED(glVertexAttribPointer, (GLuint a, GLint b, GLenum c, GLboolean d, GLsizei e, const void* f),
        (a, b, c, d, e, f))
COUNTED(glViewport, (GLint a, GLint b, GLsizei c, GLsizei d), (a, b, c, d))

extern "C" void glBufferData(GLenum target, GLsizeiptr size, const void* data, GLenum usage) {
    // RTLD_NEXT searches only behind this library. RTLD_DEFAULT could find this very function,
    // which would then call itself without end.
    static const auto next = reinterpret_cast<decltype(&glBufferData)>(dlsym(RTLD_NEXT, "glBufferData"));
    ++g_calls;
    const char* bytes = static_cast<const char*>(data);
    // Index buffers are counted but not copied. Uploads of 64 and 32 bytes leave 96 bytes in the
    // vector, in that order.
    if (g_vertices && target == GL_ARRAY_BUFFER) g_vertices->insert(g_vertices->end(), bytes, bytes + size);
    next(target, size, data, usage);
}

/// What SDL asks for GL's functions.
extern "C" EGLAPI __eglMustCastToProperFunctionPointerType EGLAPIENTRY eglGetProcAddress(const char* name) {
    static const auto next =
        reinterpret_cast<decltype(&eglGetProcAddress)>(dlsym(RTLD_NEXT, "eglGetProcAddress"));
    // Finds the counting function for a name like glClear. A name that no loaded library exports
    // goes to the driver's own lookup.
    void* function = dlsym(RTLD_DEFAULT, name);
    return function ? reinterpret_cast<__eglMustCastToProperFunctionPointerType>(function) : next(name);
}

/// Tells SDL to ask this library, before any measurement opens a window.
__attribute__((constructor)) static void countSdlToo() {
    Dl_info self;
    // The address of a variable in this library yields the library's path. The 1 replaces a value
    // that is already set.
    if (dladdr(&g_calls, &self) != 0) setenv("SDL_VIDEO_EGL_DRIVER", self.dli_fname, 1);
}

long counted_gl::calls() {
    return g_calls;
}

void counted_gl::copyVerticesTo(std::vector<char>* bytes) {
    // The vector stays the caller's and must outlive the copying, so pass null before it goes.
    g_vertices = bytes;
}
