/*
 * Makes the hash that an account keeps from its first password, and checks later passwords against
 * it with libsodium.
 */
#include "services/PasswordCheck.h"

#include <sodium.h>

#include <stdexcept>

namespace services {

namespace {

// Stronger than a guess needs, and quick enough for a test with many players.
constexpr unsigned long long kHashPasses = 2;
constexpr size_t kHashMemory = 1 << 20;

std::string hashOf(const std::string& password) {
    char hash[crypto_pwhash_STRBYTES];
    if (crypto_pwhash_str(hash, password.data(), password.size(), kHashPasses, kHashMemory) != 0)
        throw std::runtime_error("no memory for a password's hash");
    return hash;
}

bool fits(const std::string& password, const std::string& hash) {
    // The hash string carries its own random salt and cost settings, so hashing the password again
    // and comparing the two strings would fail: it takes the verifying function to tell.
    return crypto_pwhash_str_verify(hash.c_str(), password.data(), password.size()) == 0;
}

}  // namespace

PasswordCheck::PasswordCheck(const std::string& typed, const std::string& known)
    : typed(typed),
      known(known),
      isRight(known.empty() || fits(typed, known)),
      hash(known.empty() ? hashOf(typed) : known) {}

}  // namespace services
