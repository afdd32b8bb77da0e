#pragma once

#include <jni.h>

/// The bridge from the analytics SDK's native side to its Java side.
class TDGAJniHelper {
public:
    static void setJavaVM(JavaVM* vm);  ///< Before the first report.
};
