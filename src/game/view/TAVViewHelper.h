#pragma once

#include <string>

namespace engine {
class Node;
class NodeLoader;
}  // namespace engine
class PanelConfirmListener;
class TAVConfirmPopupView;

/// What views are made of, and what shows over any scene.
class TAVViewHelper {
public:
    /// The root of the layout "game/gui/" + name, all members in place; null when it can't be read. The path
    /// is for the reader of the call.
    static engine::Node* createNodeFromPanel(const std::string& path, const std::string& name,
                                             engine::NodeLoader* loader);

    static void showToastText(const char* text);  ///< For a moment, in the upper half. "" shows nothing.

    /// Asks a question over the running scene; the listener hears the answer and knows the question by its
    /// tag.
    static TAVConfirmPopupView* showConfirm(int tag, const std::string& text, bool hasCloseButton,
                                            bool twoButtons, bool red, PanelConfirmListener* listener);
    static engine::Node* showPopupAlert(int type, const std::string& title, const std::string& text,
                                        bool hasCloseButton);  ///< The caller shows it.
    static void showLevelup(bool isPet, bool longDelay);
};
