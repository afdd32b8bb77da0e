/*
 * Finds and calls static Java methods through one VM pointer that the whole process shares.
 * `setVm` comes first; after that `env()` gives each thread its own environment and attaches a
 * native thread when it first asks. `find` fills a StaticMethod, the call functions hand it to JNI
 * with an array of arguments, and `clearException` follows each call, so that no exception is left
 * pending for the next one. Texts cross as UTF-16 units, not as JNI's own byte texts.
 */
#include "platform/engine/phone/Jni.h"

#include <algorithm>
#include <atomic>
#include <vector>

#include "platform/engine/base/Log.h"
#include "platform/engine/phone/Utf16.h"

namespace engine {

namespace {

std::atomic<JavaVM*> g_vm{nullptr};

/// A native thread that calls Java. The VM must be told when the thread ends.
class AttachedThread {
public:
    // Attached as a daemon, so a VM that shuts down doesn't wait for this thread.
    explicit AttachedThread(JavaVM* vm) : m_vm(vm) { m_vm->AttachCurrentThreadAsDaemon(&m_env, nullptr); }
    ~AttachedThread() { m_vm->DetachCurrentThread(); }
    JNIEnv* env() const { return static_cast<JNIEnv*>(m_env); }

private:
    JavaVM* m_vm;
    void* m_env = nullptr;
};

// The caller's list lives until the call is over, so what the arguments hold outlives these plain
// values.
std::vector<jvalue> plainValues(Jni::Arguments arguments) {
    std::vector<jvalue> values;
    for (const JavaArgument& argument : arguments) values.push_back(argument.value());
    return values;
}

/// Calls any method that returns a value. 0, false or null when the method is missing or throws.
template <class Answer>
Answer answerOf(Answer (JNIEnv::*call)(jclass, jmethodID, const jvalue*), const StaticMethod& method,
                Jni::Arguments arguments) {
    // This also protects the use of `env()` below: a method can only have been found with a VM.
    if (!method) return {};
    const Answer answer = (Jni::env()->*call)(method.owner, method.id, plainValues(arguments).data());
    // After an exception the returned value means nothing, so it is replaced by 0, false or null.
    return Jni::clearException(method.name) ? Answer{} : answer;
}

// Call it with no exception pending, as it calls Java itself. `toString` may throw too; that
// second exception is dropped.
std::string describe(JNIEnv* env, jobject exception) {
    const JavaRef type(env->GetObjectClass(exception));
    const jmethodID toString = env->GetMethodID(type, "toString", "()Ljava/lang/String;");
    const JavaRef text(env->CallObjectMethod(exception, toString));
    if (env->ExceptionCheck()) env->ExceptionClear();
    return Jni::toText(text);
}

}  // namespace

void Jni::setVm(JavaVM* vm) {
    g_vm = vm;
}

JavaVM* Jni::vm() {
    return g_vm;
}

JNIEnv* Jni::env() {
    JavaVM* vm = g_vm;
    if (!vm) return nullptr;
    void* env = nullptr;
    // Threads that the VM already knows end here, Java's own among them. They must not be detached
    // by us.
    if (vm->GetEnv(&env, JNI_VERSION_1_6) == JNI_OK) return static_cast<JNIEnv*>(env);
    // Made when a thread first gets here and destroyed when that thread ends, which detaches it.
    static thread_local AttachedThread thread(vm);
    return thread.env();
}

bool Jni::find(const std::string& className, const char* method, const char* signature, StaticMethod& found) {
    // Emptied first, so a failed search leaves no method from an earlier one.
    found = {};
    JNIEnv* env = Jni::env();
    if (!env) return false;
    std::string path = className;
    std::replace(path.begin(), path.end(), '.', '/');
    found.name = path + "." + method;
    found.owner = JavaRef(env->FindClass(path.c_str()));
    // Skipped without a class: `FindClass` has then left an exception pending, and JNI may not
    // look up a method before it is cleared.
    if (found.owner) found.id = env->GetStaticMethodID(found.owner, method, signature);
    if (env->ExceptionCheck()) env->ExceptionClear();  // no log line: the caller logs what is missing
    return static_cast<bool>(found);
}

StaticMethod Jni::find(const std::string& className, const char* method, const char* signature) {
    StaticMethod found;
    find(className, method, signature, found);
    return found;
}

void Jni::callVoid(const StaticMethod& method, Arguments arguments) {
    if (!method) return;
    env()->CallStaticVoidMethodA(method.owner, method.id, plainValues(arguments).data());
    clearException(method.name);
}

int Jni::callInt(const StaticMethod& method, Arguments arguments) {
    return answerOf(&JNIEnv::CallStaticIntMethodA, method, arguments);
}

bool Jni::callBool(const StaticMethod& method, Arguments arguments) {
    return answerOf(&JNIEnv::CallStaticBooleanMethodA, method, arguments);
}

int64_t Jni::callLong(const StaticMethod& method, Arguments arguments) {
    return answerOf(&JNIEnv::CallStaticLongMethodA, method, arguments);
}

JavaRef Jni::callObject(const StaticMethod& method, Arguments arguments) {
    return JavaRef(answerOf(&JNIEnv::CallStaticObjectMethodA, method, arguments));
}

std::string Jni::toText(jstring text) {
    JNIEnv* env = Jni::env();
    if (!env || !text) return {};
    // The length counts UTF-16 units, not characters: "😀" has 2.
    std::u16string characters(env->GetStringLength(text), u'\0');
    env->GetStringRegion(text, 0, static_cast<jsize>(characters.size()),
                         reinterpret_cast<jchar*>(characters.data()));
    return toUtf8(characters);
}

JavaRef Jni::toJava(const std::string& text) {
    JNIEnv* env = Jni::env();
    if (!env) return {};
    const std::u16string characters = toUtf16(text);
    return JavaRef(env->NewString(reinterpret_cast<const jchar*>(characters.data()),
                                  static_cast<jsize>(characters.size())));
}

bool Jni::clearException(const std::string& where) {
    JNIEnv* env = Jni::env();
    const JavaRef exception(env->ExceptionOccurred());
    if (!exception) return false;
    // Cleared before `describe`, which calls Java; `exception` keeps the object for it.
    env->ExceptionClear();
    log("[Error]Jni, %s threw %s", where.c_str(), describe(env, exception).c_str());
    return true;
}

}  // namespace engine
