/*
 * Runs the host with the options of the command line and exits with 2 when they can't be read; the
 * options must outlive the Host, which keeps only a reference.
 */
#include <cstdlib>

#include "platform/host/Host.h"

int main(int argc, char** argv) {
    Options options;
    if (!readOptions(argc, argv, options)) return 2;
    return Host(options).run() ? EXIT_SUCCESS : EXIT_FAILURE;
}
