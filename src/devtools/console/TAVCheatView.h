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
/// It consists of blocks. Each block has boxes for typing, and buttons that read the boxes. Touches don't
/// reach the map below.
class TAVCheatView : public engine::ColorLayer {
public:
    static TAVCheatView* create();  ///< Null when `init` fails.
    static TAVCheatView* createView() { return create(); }
    void closeView();

    bool init() override;
    void onEnter() override;  ///< Hides the frame statistics until `onExit`.
    void onExit() override;
    bool onTouchBegan(engine::Touch*) override { return true; }

private:
    using Elements = std::vector<engine::Node*>;

    /// The tag says what the button does. `inputs` has the boxes that it reads, by their keys.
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
