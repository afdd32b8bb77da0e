#include "platform/engine/phone/Application.h"

#include "platform/engine/base/Log.h"

namespace engine {

namespace {

Application* g_application = nullptr;

}  // namespace

Application* Application::instance() {
    return g_application;
}

Application::Application() {
    if (g_application) assertLog("[Error]Application, a second one was made");
    g_application = this;
}

Application::~Application() {
    if (g_application == this) g_application = nullptr;
}

}  // namespace engine
