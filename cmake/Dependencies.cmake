# Everything here is a Debian package; tools/setup names them.
find_package(PkgConfig REQUIRED)
find_package(Threads REQUIRED)
pkg_check_modules(SDL2 REQUIRED IMPORTED_TARGET sdl2 SDL2_image libpng)
pkg_check_modules(GLES REQUIRED IMPORTED_TARGET glesv2 egl)
pkg_check_modules(PANGO REQUIRED IMPORTED_TARGET pangocairo pangoft2 fontconfig)
pkg_check_modules(FFMPEG REQUIRED IMPORTED_TARGET libavformat libavcodec libswresample libavutil)
pkg_check_modules(TINYXML2 REQUIRED IMPORTED_TARGET tinyxml2)
find_package(CURL REQUIRED)
find_package(Poco REQUIRED COMPONENTS Foundation)

# Debian's Java, whatever else the machine has: the program finds the VM at the place where it was built.
file(GLOB DEBIAN_JAVA "/usr/lib/jvm/java-17-openjdk-*")
set(JAVA_HOME "${DEBIAN_JAVA}")
find_package(JNI REQUIRED COMPONENTS JVM)
find_package(Java 17 EXACT REQUIRED COMPONENTS Development)
include(UseJava)
