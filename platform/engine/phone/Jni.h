#pragma once

#include <jni.h>

#include <initializer_list>
#include <string>

#include "platform/engine/phone/JavaArgument.h"
#include "platform/engine/phone/JavaRef.h"
#include "platform/engine/phone/StaticMethod.h"

namespace engine {

/// Calls the phone's Java side, from any thread.
///
///     StaticMethod method;
///     Jni::find("com/tav/TAVHelper", "getPanelFilePath", "(Ljava/lang/String;)Ljava/lang/String;", method);
///     return Jni::toText(Jni::callObject(method, {name}));
///
/// Without a VM no method is found, and calling a method that wasn't found answers 0, false or null. So does
/// a call that ends in a Java exception, which is logged.
class Jni {
public:
    static void setVm(JavaVM* vm);
    static JavaVM* vm();
    /// The environment of the calling thread. The thread stays attached to the VM until it ends. Null without
    /// a VM.
    static JNIEnv* env();

    /// The class as "com/tav/SDKHelper" or "com.tav.SDKHelper".
    static bool find(const std::string& className, const char* method, const char* signature,
                     StaticMethod& found);
    /// For callers that needn't know whether the method exists.
    static StaticMethod find(const std::string& className, const char* method, const char* signature);

    using Arguments = std::initializer_list<JavaArgument>;
    static void callVoid(const StaticMethod& method, Arguments arguments = {});
    static int callInt(const StaticMethod& method, Arguments arguments = {});
    static bool callBool(const StaticMethod& method, Arguments arguments = {});
    static int64_t callLong(const StaticMethod& method, Arguments arguments = {});
    static JavaRef callObject(const StaticMethod& method, Arguments arguments = {});

    // Through UTF-16: the VM's own byte texts damage characters such as "😀".
    static std::string toText(jstring text);  ///< Empty for null.
    static JavaRef toJava(const std::string& text);

    /// Logs and clears a pending Java exception; true when there was one. The VM may not be called while an
    /// exception is pending. `where` is for the log.
    static bool clearException(const std::string& where);
};

}  // namespace engine
