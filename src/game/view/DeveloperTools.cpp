/*
 * Keeps the pointer last given to install, without owning or freeing it.
 */
#include "game/view/DeveloperTools.h"

namespace {

DeveloperTools* g_installed = nullptr;

}  // namespace

DeveloperTools* DeveloperTools::instance() {
    return g_installed;
}

void DeveloperTools::install(DeveloperTools* tools) {
    g_installed = tools;
}
