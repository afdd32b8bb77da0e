#pragma once

#include <map>
#include <string>
#include <vector>

#include "game/battle/CBattleModel.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Layer;
class Node;
class Sprite;
}  // namespace engine

/// Names, hit points and statuses over the fighters, when the player wants to see them.
///
/// Who falls, is caught or runs off loses his entry when the overlay is shown anew, and who comes gets one.
class TAVBattleStatusLayer {
public:
    static TAVBattleStatusLayer* instance();

    bool isShowing() const { return m_layer; }
    void showLayer(engine::Node* parent);
    void showLayer();  ///< On the stage that is there.
    void hideLayer();
    void updateLayer();  ///< After a change. Nothing happens while it is hidden.

    static std::string getBuffString(const CBattleModel& model);  ///< A character for each status.

private:
    struct Entry {
        engine::Ref<CBattleModel> fighter;  // null when he has gone
        std::vector<engine::Ref<engine::Node>> parts;
        engine::Ref<engine::Sprite> bar;
        engine::Ref<engine::Node> statusIcons;
        std::string statusText;  // what the icons show
    };

    TAVBattleStatusLayer();
    ~TAVBattleStatusLayer();

    void createLayer();
    void createInfo(int position);
    static engine::Node* createName(const CBattleModel& model, const engine::Point& place);
    static void removeInfo(Entry& entry);
    void updateStatusIcons(Entry& entry, const std::string& text) const;

    engine::Ref<engine::Layer> m_layer;
    std::map<int, Entry> m_entries;  // by position
};
