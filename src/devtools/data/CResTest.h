#pragma once

#include "devtools/navigator/BaseTest.h"

namespace engine {
class Texture;
}

/// The pictures that belong to ids: jobs, portraits, icons.
class CResTest : public BaseTest {
public:
    static const char* getName() { return "CRes"; }
    static CResTest* create() { return new CResTest; }

    CResTest();
    void subTestSelected(const std::string& tag) override;

private:
    void showJobs();
    void showPortraits();
    void showOwnPortraits();
    void showDialogIcons();
    /// Shows the pictures with the ids from `first` to `last`, in rows. Missing pictures are left out.
    void showIcons(int first, int last, const std::function<engine::Texture*(int id)>& textureOf);
};
