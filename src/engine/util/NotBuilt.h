#pragma once

/// The whole body of an operation that others call already and whose area has no code yet: it says so in the
/// log, once. The operation answers what "nothing there" answers.
void notBuilt(const char* operation);
