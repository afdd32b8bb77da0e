#pragma once

class PanelMissionInfo;

/// Hears what the player presses on a PanelMissionInfo.
class PanelMissionInfoListener {
public:
    virtual ~PanelMissionInfoListener() = default;
    virtual void okPressed(PanelMissionInfo* view) = 0;  ///< Also for "accept" and "complete".
    virtual void deletePressed(PanelMissionInfo* view) = 0;
    virtual void seekPressed(PanelMissionInfo* view) = 0;
};
