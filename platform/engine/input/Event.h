#pragma once

namespace engine {

/// Stands for the event behind a touch or key; handlers get it and none needs anything of it.
class Event;

}  // namespace engine
