/*
 * Gives out the one shared UseItemHelper, created on first use.
 */
#include "game/item/UseItemHelper.h"

#include "engine/util/NotBuilt.h"

UseItemHelper* UseItemHelper::instance() {
    static UseItemHelper manager;
    return &manager;
}
