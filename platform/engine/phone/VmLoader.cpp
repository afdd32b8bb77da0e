#include "platform/engine/phone/VmLoader.h"

#include <dlfcn.h>

#include <clocale>
#include <vector>

#include "platform/engine/base/Log.h"
#include "platform/engine/phone/Jni.h"

namespace engine {

bool loadJavaVm(std::string jar) {
    void* library = dlopen(TAV_JAVA_VM, RTLD_NOW);
    if (!library) {
        log("[WARNING]No Java here, the game runs without it: %s", dlerror());
        return false;
    }
    std::string options[] = {
        "-Djava.class.path=" + jar,
        "-Xrs",                         // Ctrl-C stays with the program
        "-XX:+DisableAttachMechanism",  // -Xrs would start that mechanism
        "-Xmx64m",
        "-XX:TieredStopAtLevel=1",  // the classes do too little for the slow compiler to pay off
        "-XX:+UseSerialGC",
        "-XX:-UsePerfData",  // no files in /tmp
    };
    std::vector<JavaVMOption> list;
    for (std::string& option : options) list.push_back({option.data(), nullptr});
    JavaVMInitArgs arguments{JNI_VERSION_1_6, static_cast<jint>(list.size()), list.data(), JNI_FALSE};

    const auto create = reinterpret_cast<decltype(&JNI_CreateJavaVM)>(dlsym(library, "JNI_CreateJavaVM"));
    JavaVM* vm = nullptr;
    void* env = nullptr;
    if (!create || create(&vm, &env, &arguments) != JNI_OK) {
        log("[Error]The Java VM doesn't start");
        return false;
    }
    // The VM sets the user's language for the whole process. In some languages "1.5" is written "1,5", but
    // the game's files and texts always have "1.5".
    std::setlocale(LC_NUMERIC, "C");
    Jni::setVm(vm);
    return true;
}

}  // namespace engine
