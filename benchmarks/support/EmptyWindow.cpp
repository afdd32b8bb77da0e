#include <GLES2/gl2.h>
#include <SDL.h>

#include <cstdlib>

/// A window off screen that shows one black picture: what every program with such a window spends at its
/// start.
int main(int, char**) {
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    if (SDL_Init(SDL_INIT_VIDEO) != 0) return EXIT_FAILURE;
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_Window* window = SDL_CreateWindow("", 0, 0, 480, 800, SDL_WINDOW_OPENGL);
    if (!window || !SDL_GL_CreateContext(window)) return EXIT_FAILURE;
    glClear(GL_COLOR_BUFFER_BIT);
    SDL_GL_SwapWindow(window);
    SDL_Quit();
    return EXIT_SUCCESS;
}
