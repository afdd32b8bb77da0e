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
/// Each fighter has an entry. The list of entries is only made when the overlay is shown: hide it and show it
/// again when fighters have come or gone.
class TAVBattleStatusLayer {
public:
    static TAVBattleStatusLayer* instance();

    bool isShowing() const { return m_layer; }
    void showLayer(engine::Node* parent);
    void showLayer();  ///< On the current stage, if there is one.
    void hideLayer();
    void updateLayer();  ///< After a change. Nothing happens while it is hidden.

    static std::string getBuffString(const CBattleModel& model);  ///< A character for each status.

private:
    struct Entry {
        engine::Ref<CBattleModel> fighter;  // null when another one has taken the position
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
