#pragma once

/// What a button looks like.
enum class TAVButtonType {
    Answer,         ///< In conversations.
    InvalidAnswer,  ///< One that the player may not choose yet.
    Wood,           ///< The usual one.
    Green,          ///< For the button that most players will press.
    Red,            ///< Warns the player to think twice.
    Row,            ///< For a row of a list.
};
