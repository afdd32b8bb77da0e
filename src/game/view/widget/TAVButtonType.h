#pragma once

/// What a button looks like.
enum class TAVButtonType {
    Answer,         ///< In conversations.
    InvalidAnswer,  ///< One that the player may not choose yet.
    Wood,           ///< The usual one.
    Green,          ///< The one that most will press.
    Red,            ///< Think twice.
    Row,            ///< Of a list.
};
