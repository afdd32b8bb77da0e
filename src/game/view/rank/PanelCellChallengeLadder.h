/*
 * Holds the three parts of the list of opponents: the row that is seen, the record behind it and
 * the list itself. A record keeps one ladder entry and, when asked to fill a row, hands that entry
 * to setLadderInfo.
 */
#pragma once

#include "game/data/battle/TAVLadder.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/rank/LadderPictures.h"

/// A row of the list of opponents whom the player can challenge.
class PanelCellChallengeLadder : public LayoutView<PanelCellChallengeLadder> {
public:
    static constexpr const char* LAYOUT = "cellChallengeLadder";
    static constexpr engine::Size ROW_SIZE{460, 112};
    static const LayoutBindings<PanelCellChallengeLadder> s_bindings;

    void setLadderInfo(const TAVLadder* entry);
    void setHighlighted(bool isHighlighted);

private:
    // Weak, since the elements belong to the layout's tree. They are set through s_bindings, and
    // each can be null, so they are checked before use.
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_rank;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Button> m_button;
    LadderPictures::PetPlaces m_pets;
    engine::Weak<engine::Sprite> m_portrait;
};

class PanelCellChallengeLadderData : public ViewCellData<PanelCellChallengeLadder> {
public:
    explicit PanelCellChallengeLadderData(TAVLadder* entry) : m_entry(entry) {}

    TAVLadder* getLadder() const { return m_entry; }
    // The result refers to the name inside the entry, so it is valid only as long as the entry
    // lives. The entry must not be null here.
    const std::string& getID() const { return m_entry->name; }  ///< Not the rank, which changes.

private:
    void fill(PanelCellChallengeLadder* view) override { view->setLadderInfo(m_entry); }

    // The record shares ownership, so the entry stays alive even if the list it came from is
    // replaced.
    engine::Ref<TAVLadder> m_entry;
};

class PanelCellChallengeLadderTable : public ListLayer<PanelCellChallengeLadderData> {};
