/*
 * Creates the shared manager on first use; its openedIDList starts empty.
 */
#include "game/pet/PetWikiMgr.h"

#include "engine/util/NotBuilt.h"

PetWikiMgr* PetWikiMgr::instance() {
    static PetWikiMgr manager;
    return &manager;
}
