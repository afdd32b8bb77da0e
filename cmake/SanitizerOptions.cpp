// How the sanitizers behave in every program of the project, however it is started. Linked into each program;
// a value in ASAN_OPTIONS, UBSAN_OPTIONS, LSAN_OPTIONS or TSAN_OPTIONS still wins.
//
// A Java VM in the process takes SIGSEGV for its own null checks and hands a real crash on to the sanitizer's
// report.

extern "C" {

/// The search for leaks guesses where libraries loaded later keep their thread-local memory. With the VM it
/// guesses wrong and crashes.
const char* __asan_default_options() {
    return "intercept_tls_get_addr=0";
}

const char* __ubsan_default_options() {
    return "print_stacktrace=1";
}

const char* __lsan_default_options() {
    return "print_suppressions=0";
}

/// What others never give back: the VM, and the drivers and font libraries that keep caches to the end.
const char* __lsan_default_suppressions() {
    return "leak:libjvm.so\n"
           "leak:libzip.so\n"
           "leak:libfontconfig.so\n"
           "leak:libpango\n"
           "leak:libgallium\n"
           "leak:_dri.so\n";
}

/// Libraries that were built without the sanitizer synchronise in ways that it can't see.
const char* __tsan_default_options() {
    return "ignore_noninstrumented_modules=1";
}

}  // extern "C"
