#pragma once

#include <string>

#include "platform/engine/base/Object.h"

class RecordText;

namespace engine {
class Sprite;
}

/// A visible step of a battle: a run, a blow, a number that rises. Steps stand in groups, which play them one
/// after the other or all at once.
///
/// A step begins with its first update, and ends with `setEnd`. It must also end when its sprite has gone, so
/// that every round ends. Groups may go on updating a step that has ended.
class TAVAniControl : public engine::Object {
public:
    /// Whether the next steps begin at once, or when this one has played to its end.
    enum Waiting : bool { GoesOn = false, WaitsForEnd = true };

    void update(float seconds) override;
    virtual void init() {}  ///< Called once, unless the player skips the step.
    virtual void end() {}   ///< Called by `setEnd`.
    /// Whether the step may be left out when the player skips the round.
    virtual bool canSkip() const { return true; }
    void setEnd();
    virtual void finish();  ///< Ends now. A step that can't be skipped does its work first.
    bool isEnded() const { return m_isEnded; }

    /// For the log: the name and the fields, four spaces further in for each level.
    virtual std::string toString(int indent);

    // Places and bars, which the status overlay uses too
    static void getScreenPosition(int pos, float& x, float& y);   ///< An unknown position changes nothing.
    static void offsetPositionToOutOfScreen(float& x, float& y);  ///< To the nearer side.
    /// The bar grows from its left end. A full bar has its middle at x. Null without the picture.
    static engine::Sprite* createHorizontalBar(const std::string& picture, float x, float y, float scaleX);

protected:
    virtual const char* getName() const = 0;
    std::string getIndentedName(int indent) const;
    virtual void addFields(RecordText& /*text*/) const {}

    bool m_isStarted = false;

private:
    bool m_isEnded = false;
};
