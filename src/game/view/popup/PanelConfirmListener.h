#pragma once

class PanelConfirm;

/// Told what the player answers to a question. The dialog's tag says which question it was.
class PanelConfirmListener {
public:
    virtual ~PanelConfirmListener() = default;
    virtual void confrimOkPressed(PanelConfirm* dialog) = 0;
    virtual void confrimCancelPressed(PanelConfirm* dialog) = 0;
};
