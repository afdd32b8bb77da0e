set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)
set(CMAKE_POSITION_INDEPENDENT_CODE ON)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)
set(CMAKE_RUNTIME_OUTPUT_DIRECTORY "${CMAKE_BINARY_DIR}/bin")
set(CMAKE_LIBRARY_OUTPUT_DIRECTORY "${CMAKE_BINARY_DIR}/bin")

option(TAV_TESTS "Build the tests" ON)
option(TAV_BENCH "Build the benchmarks" OFF)
option(TAV_OWN_WORLD "Draw and pack a world for this build, in place of taking that of the preset release" ON)
set(TAV_SANITIZE "" CACHE STRING "Sanitizers to build with: empty, address or thread")

add_compile_options(-Wall -Wextra -Wformat=2 -Werror)
if(NOT TAV_SANITIZE)
    # The optimizer sees faults inside std::string that aren't there.
    add_compile_options(-Wno-array-bounds -Wno-restrict -Wno-stringop-overflow -Wno-stringop-overread)
    # The libraries call their own functions directly: nobody puts others in their place.
    add_compile_options(-fno-semantic-interposition)
    add_link_options(-Wl,-Bsymbolic-functions)
endif()

if(TAV_SANITIZE STREQUAL "address")
    add_compile_options(-fsanitize=address,undefined -fno-sanitize-recover=all -fno-omit-frame-pointer)
    add_link_options(-fsanitize=address,undefined)
elseif(TAV_SANITIZE STREQUAL "thread")
    add_compile_options(-fsanitize=thread -fno-omit-frame-pointer)
    add_link_options(-fsanitize=thread)
elseif(TAV_SANITIZE)
    message(FATAL_ERROR "TAV_SANITIZE is empty, address or thread, not '${TAV_SANITIZE}'")
endif()
if(TAV_SANITIZE)
    add_compile_definitions(_GLIBCXX_ASSERTIONS)  # the standard library checks how it is called
    add_library(sanitizer_options OBJECT "${CMAKE_CURRENT_LIST_DIR}/SanitizerOptions.cpp")
    link_libraries($<$<STREQUAL:$<TARGET_PROPERTY:TYPE>,EXECUTABLE>:sanitizer_options>)
endif()

find_program(CCACHE ccache)
if(CCACHE)
    # What one clone has compiled serves every other one, wherever it lies and whatever language its user reads.
    # The other leniencies are for precompiled headers.
    set(CMAKE_CXX_COMPILER_LAUNCHER
        env "CCACHE_BASEDIR=${CMAKE_SOURCE_DIR}" CCACHE_NOHASHDIR=1 CCACHE_PCH_EXTSUM=1
        CCACHE_SLOPPINESS=locale,pch_defines,time_macros,include_file_ctime,include_file_mtime
        "${CCACHE}")
endif()
find_program(MOLD mold)
if(MOLD)
    add_link_options(-fuse-ld=mold)
endif()

# Has `target` compile these headers of `version` once for all its files. They must come from outside the project:
# a precompiled header never comes out the same twice, so ccache goes by the version instead, and finds what other
# clones compiled.
function(precompile_headers target version)
    target_precompile_headers(${target} PRIVATE ${ARGN})
    file(WRITE "${CMAKE_CURRENT_BINARY_DIR}/CMakeFiles/${target}.dir/cmake_pch.hxx.gch.sum" "${version}")
endfunction()

# Where many files are compiled as one, those of `target` are so folder by folder. A name in an unnamed namespace
# clashes with one of its own folder then or not at all, whatever files others add.
function(compile_by_folder target)
    get_target_property(sources ${target} SOURCES)
    foreach(source IN LISTS sources)
        cmake_path(ABSOLUTE_PATH source)
        cmake_path(GET source PARENT_PATH folder)
        cmake_path(RELATIVE_PATH folder BASE_DIRECTORY "${CMAKE_SOURCE_DIR}")  # ccache knows it in another clone
        string(MAKE_C_IDENTIFIER "${folder}" group)
        set_property(SOURCE "${source}" PROPERTY UNITY_GROUP "${group}")
    endforeach()
    set_target_properties(${target} PROPERTIES UNITY_BUILD_MODE GROUP)
endfunction()

# Has `target` compile the headers of these folders that have no .cpp of their own: perhaps nobody includes them yet.
# Folders are named as files of the target include from them, from `root` on.
function(compile_lone_headers target root)
    set(includes "")
    foreach(folder IN LISTS ARGN)
        file(GLOB_RECURSE headers CONFIGURE_DEPENDS RELATIVE "${root}" "${root}/${folder}/*.h")
        foreach(header IN LISTS headers)
            string(REGEX REPLACE "h$" "cpp" source "${header}")
            if(NOT EXISTS "${root}/${source}")
                string(APPEND includes "#include \"${header}\"\n")
            endif()
        endforeach()
    endforeach()
    set(file "${CMAKE_CURRENT_BINARY_DIR}/${target}_headers.cpp")
    file(CONFIGURE OUTPUT "${file}" CONTENT "${includes}" @ONLY)
    target_sources(${target} PRIVATE "${file}")
endfunction()

# Where many files are compiled as one, so are these tests. Their fixtures and helpers have the same names in many files,
# so each file gets a namespace of its own. What they include comes first, outside.
function(compile_tests_together files)
    if(NOT CMAKE_UNITY_BUILD)
        return()
    endif()
    set(SIZE 8)
    set(rest "")
    set(wholes "")
    foreach(file IN LISTS ${files})
        string(REGEX REPLACE "cpp$" "h" header "${file}")
        if(EXISTS "${header}")
            list(APPEND wholes "${file}")  # others include it, so it needs its own names
        else()
            list(APPEND rest "${file}")
        endif()
    endforeach()
    set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${rest})  # for what they include
    while(rest)
        list(SUBLIST rest 0 ${SIZE} batch)
        list(REMOVE_ITEM rest ${batch})
        set(includes "")
        set(contents "")
        foreach(file IN LISTS batch)
            file(STRINGS "${file}" lines REGEX "^#include")
            list(APPEND includes ${lines})
            file(RELATIVE_PATH name "${CMAKE_SOURCE_DIR}" "${file}")
            string(MAKE_C_IDENTIFIER "${name}" namespace)
            string(APPEND contents "namespace ${namespace} {\nnamespace {\n#include \"${name}\"\n}\n}\n")
        endforeach()
        list(REMOVE_DUPLICATES includes)
        list(JOIN includes "\n" includes)
        list(GET batch 0 first)
        file(RELATIVE_PATH first "${CMAKE_CURRENT_SOURCE_DIR}" "${first}")
        set(whole "${CMAKE_CURRENT_BINARY_DIR}/together/${first}")
        file(CONFIGURE OUTPUT "${whole}" CONTENT "${includes}\n\n${contents}" @ONLY)
        list(APPEND wholes "${whole}")
    endwhile()
    set_source_files_properties(${wholes} PROPERTIES
        SKIP_UNITY_BUILD_INCLUSION ON
        COMPILE_OPTIONS -Wno-unused-function)  # which is right where a file stands alone
    set(${files} ${wholes} PARENT_SCOPE)
endfunction()
