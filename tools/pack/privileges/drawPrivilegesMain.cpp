/*
 * Hands the two folders named on the command line to drawPrivileges; an exception becomes its text
 * on stderr and exit code 1.
 */
#include <cstdio>
#include <exception>

#include "tools/pack/privileges/Privileges.h"

int main(int count, char** arguments) {
    if (count != 3) {
        std::fprintf(stderr, "Usage: %s TABLES PICTURES\nDraws what VIP levels grant.\n", arguments[0]);
        return 2;
    }
    try {
        privileges::drawPrivileges(arguments[1], arguments[2]);
        return 0;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
