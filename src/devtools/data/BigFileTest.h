#pragma once

#include <cstddef>

#include "devtools/navigator/BaseTest.h"

/// Shows a picture that lies in one of the installed big files.
class BigFileTest : public BaseTest {
public:
    static const char* getName() { return "Resource.BigFileTest"; }
    static BigFileTest* create() { return new BigFileTest; }

    BigFileTest();

    // Pictures from other places, for the search for a fault. The scene itself doesn't use these functions.
    void showPackagedImage();
    void showImageOfPackagedBigFile();  ///< Copies the big file into the test folder first.

private:
    void showInstalledImage();
    void showImageUsingData(const unsigned char* bytes, size_t size);
};
