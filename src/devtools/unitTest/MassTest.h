#pragma once

#include <string>

// Self-checks: small cases that call the game's modules one after the other, with its real resources and
// servers, and show what they answer. Each file in this folder holds a suite and registers its cases by
// itself. They share the game's state, and a case sees what earlier ones left behind.

/// Runs all cases of a suite, or one of them. With an empty suite name it runs all cases of all suites.
/// Failures and the summary go to the shared logger. Returns the number of failed checks.
int runTests(const std::string& suiteName, const std::string& caseName);
int runTests(const char* suiteName, const char* caseName);  ///< Always answers 0.

/// Runs every case, for `./play --run runAllTests`. First it installs the application's own resources and the
/// test files.
extern "C" int runAllTests();
int runOneTest();  ///< The case that the report scene shows. Answers 0.
