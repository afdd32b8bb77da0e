/*
 * Creates the one settings object at the first call and returns the same address from then on.
 */
#include "engine/util/QVConfigManager.h"

QVConfigManager* QVConfigManager::instance() {
    static QVConfigManager manager;
    return &manager;
}
