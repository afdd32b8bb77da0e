/*
 * Passes the question about free storage on to `QVAndroidUtil` unchanged.
 */
#include "engine/phone/QVPlatform.h"

#include "engine/phone/QVAndroidUtil.h"

int64_t QVPlatform::getFreeSpace() {
    return QVAndroidUtil::getFreeSpace();
}
