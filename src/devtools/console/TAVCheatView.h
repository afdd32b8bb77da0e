#pragma once

#include <string>
#include <vector>

#include "platform/engine/tree/ColorLayer.h"

namespace engine {
class Button;
class Dictionary;
}  // namespace engine

/// The cheat console. Developers ask the server for another map, a fight or a thing, and change what their
/// own client shows.
///
/// It consists of blocks: boxes to type into, and buttons that read them. No touch gets through it to the map
/// below.
class TAVCheatView : public engine::ColorLayer {
public:
    static TAVCheatView* create();  ///< Null when it can't be made.
    static TAVCheatView* createView() { return create(); }
    void closeView();

    bool init() override;
    void onEnter() override;  ///< The frame statistics hide meanwhile.
    void onExit() override;
    bool onTouchBegan(engine::Touch*, engine::Event*) override { return true; }

private:
    using Elements = std::vector<engine::Node*>;

    /// What it does goes by its tag; it knows the boxes that it reads by their keys.
    engine::Button* addButton(const std::string& title, float width, int tag,
                              engine::Dictionary* inputs = nullptr);
    void onOkPressed(engine::Object* sender);

    void addCloseButton();
    void addTitle();
    void addTestBlocks(engine::Node* content);
    Elements createSampleBlock();
    Elements createCheatBlock();
    Elements createJumpBlock();
    Elements createLocalJumpBlock();
    Elements createActionBlock();
    Elements createMissionBlock();
    Elements createBattleBlock();
    Elements createOpenMenuBlock();
    Elements createItemBlock();
};
