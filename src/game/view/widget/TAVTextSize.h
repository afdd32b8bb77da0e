#pragma once

/// How large a text is, in steps; CStyle says how many points each one has.
enum class TAVTextSize { Small, Normal, Large, Largest };
