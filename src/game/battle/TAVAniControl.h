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
/// It begins with its first update and is over when it says so, at the latest when what it shows has gone: a
/// round always ends. Groups may go on updating a step that is over.
class TAVAniControl : public engine::Object {
public:
    /// Whether the steps behind it begin at once, or when what it shows has played to its end.
    enum Waiting : bool { GoesOn = false, WaitsForEnd = true };

    void update(float seconds) override;
    virtual void init() {}  ///< Once, unless the player skips it.
    virtual void end() {}   ///< Whenever `setEnd` is called.
    /// Whether it may be left out when the player doesn't want to watch.
    virtual bool canSkip() const { return true; }
    void setEnd();
    virtual void finish();  ///< Does at once what mustn't be left out, and is over.
    bool isEnded() const { return m_isEnded; }

    /// For the log: the name and the fields, four spaces further in for each level.
    virtual std::string toString(int indent);

    // Places and bars, which the status overlay uses too
    static void getScreenPosition(int pos, float& x, float& y);   ///< Leaves both where there is none.
    static void offsetPositionToOutOfScreen(float& x, float& y);  ///< To the nearer side.
    /// Grows from its left end, and is centred on x when it is full. Null without the picture.
    static engine::Sprite* createHorizontalBar(const std::string& picture, float x, float y, float scaleX);

protected:
    virtual const char* getName() const = 0;
    std::string getIndentedName(int indent) const;
    virtual void addFields(RecordText& /*text*/) const {}

    bool m_isStarted = false;

private:
    bool m_isEnded = false;
};
