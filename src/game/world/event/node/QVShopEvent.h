/*
 * Holds which shop or window a story opens as its last event.
 */
#pragma once

#include "game/world/event/QVGameEvent.h"

/// Opens a shop, or another window that has a shop id.
class QVShopEvent final : public QVGameEvent {
public:
    QVShopEvent() : QVGameEvent(Shop, "QVShopEvent") {}
    void readData(QVDataBlock& in) override;
    // Nothing follows in the story, so `addEvent` accepts no children here.
    bool isTerminalNode() const override { return true; }

    int32_t getShopType() const { return m_shopType; }
    void setShopType(int32_t type) { m_shopType = type; }
    int32_t getShopID() const { return m_shopID; }
    void setShopID(int32_t id) { m_shopID = id; }
    int32_t getIcon() const { return m_icon; }
    void setIcon(int32_t icon) { m_icon = icon; }

private:
    // All three fields stay 0 until `readData` or the setters fill them in.
    int32_t m_shopType = 0;
    int32_t m_shopID = 0;
    int32_t m_icon = 0;
};
