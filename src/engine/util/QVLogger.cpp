#include "engine/util/QVLogger.h"

QVLogger* QVLogger::instance() {
    static QVLogger logger;
    return &logger;
}
