#pragma once

#include <string>

namespace services {

/// Whether a typed password is an account's, of which the account keeps only a hash. The constructor takes
/// milliseconds, so that guessing is slow: don't call it while the world is locked.
struct PasswordCheck {
    /// `known` is the account's hash. It is empty when the account has no password yet: then any is right.
    PasswordCheck(const std::string& typed, const std::string& known);

    std::string typed;
    std::string known;
    bool isRight;
    std::string hash;  ///< What the account keeps from now on.
};

}  // namespace services
