/*
 * Encrypts a secret with libsodium's secret box, under a random key that lies in a file in the
 * private folder. Sealing reads this key, or makes and stores one when there is none, and joins
 * prefix, nonce and encrypted bytes into one word. Opening takes the word apart and gives the
 * secret back only if the checksum fits. Opening never makes a key, since a new one couldn't open
 * anything sealed before.
 */
#include "game/data/config/SealedText.h"

#include <fcntl.h>
#include <sodium.h>
#include <sys/stat.h>
#include <unistd.h>

#include <array>
#include <cstdio>
#include <fstream>
#include <optional>
#include <vector>

#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

namespace {

// A sealed text: this, then in hexadecimal a random nonce and the encrypted bytes with their checksum.
const std::string kPrefix = "sealed:";
constexpr size_t kNonceSize = crypto_secretbox_NONCEBYTES;
// Bytes added to each secret: 24 for the nonce and 16 for the checksum. A secret of 3 bytes
// becomes 43, written as 86 digits after the prefix.
constexpr size_t kOverhead = kNonceSize + crypto_secretbox_MACBYTES;

using Bytes = std::vector<unsigned char>;
using Key = std::array<unsigned char, crypto_secretbox_KEYBYTES>;

std::string keyPath() {
    return engine::Files::privateFolder() + "profile.key";
}

std::optional<Key> readKey() {
    Key key;
    std::ifstream file(keyPath(), std::ios::binary);
    // A file shorter than a key counts as no key.
    if (!file.read(reinterpret_cast<char*>(key.data()), key.size())) return std::nullopt;
    return key;
}

/// Other users can never read the file, not even while it is being written.
bool writeKey(const Key& key) {
    // The key is written under a second name and then renamed, which replaces the file in one
    // step. A reader never finds half a key.
    const std::string fresh = keyPath() + ".new";
    mkdir(engine::Files::privateFolder().c_str(), S_IRWXU);
    // A file left by an interrupted run would make O_EXCL fail below.
    unlink(fresh.c_str());
    const int file = open(fresh.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, S_IRUSR | S_IWUSR);
    if (file < 0) return false;
    const bool isWritten = write(file, key.data(), key.size()) == static_cast<ssize_t>(key.size());
    // Closing comes first in the chain, so the file is closed even after a short write. The rename
    // happens only when everything before it succeeded.
    return close(file) == 0 && isWritten && std::rename(fresh.c_str(), keyPath().c_str()) == 0;
}

std::optional<Key> makeKey() {
    Key key;
    randombytes_buf(key.data(), key.size());
    // A key that couldn't be stored isn't handed out: nothing sealed with it could be opened
    // later.
    return writeKey(key) ? std::optional(key) : std::nullopt;
}

std::string toHex(const Bytes& bytes) {
    std::string text(bytes.size() * 2 + 1, '\0');  // with the zero that the library writes
    sodium_bin2hex(text.data(), text.size(), bytes.data(), bytes.size());
    text.pop_back();
    return text;
}

/// Nothing when the text wasn't made by `seal`.
std::optional<Bytes> sealedBytes(const std::string& text) {
    if (text.compare(0, kPrefix.size(), kPrefix) != 0) return std::nullopt;
    // Half of the whole text, prefix included, is a little more than the digits need; the true
    // size is set below.
    Bytes bytes(text.size() / 2);
    size_t size = 0;
    const char* hex = text.c_str() + kPrefix.size();
    const size_t digits = text.size() - kPrefix.size();
    // With no characters to ignore and no end pointer, the library reports failure unless every
    // digit was read.
    const bool isHex = sodium_hex2bin(bytes.data(), bytes.size(), hex, digits, nullptr, &size, nullptr) == 0;
    // Anything shorter than the overhead would make the subtraction in `open` wrap around.
    if (!isHex || size < kOverhead) return std::nullopt;
    bytes.resize(size);
    return bytes;
}

}  // namespace

std::string SealedText::seal(const std::string& secret) {
    // sodium_init returns 1 when it has already run, so only a negative result is a failure.
    if (secret.empty() || sodium_init() < 0) return {};
    std::optional<Key> key = readKey();
    if (!key) key = makeKey();
    if (!key) {
        engine::log("[Error]SealedText::seal: no key in %s", keyPath().c_str());
        return {};
    }
    Bytes bytes(kOverhead + secret.size());
    // A fresh nonce for each call: using one twice with the same key would break the encryption.
    // It also makes the same secret look different each time.
    randombytes_buf(bytes.data(), kNonceSize);
    crypto_secretbox_easy(bytes.data() + kNonceSize, reinterpret_cast<const unsigned char*>(secret.data()),
                          secret.size(), bytes.data(), key->data());
    return kPrefix + toHex(bytes);
}

std::string SealedText::open(const std::string& text) {
    const std::optional<Bytes> bytes = sealedBytes(text);
    if (!bytes) return text;
    const std::optional<Key> key = readKey();
    std::string secret(bytes->size() - kOverhead, '\0');
    const bool isOpen =
        key && crypto_secretbox_open_easy(reinterpret_cast<unsigned char*>(secret.data()),
                                          bytes->data() + kNonceSize, bytes->size() - kNonceSize,
                                          bytes->data(), key->data()) == 0;
    if (isOpen) return secret;
    engine::log("[Error]SealedText::open: sealed by another installation, or damaged");
    return {};
}
