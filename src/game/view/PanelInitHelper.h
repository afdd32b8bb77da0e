#pragma once

#include <map>
#include <string>
#include <vector>

namespace engine {
class Node;
}

/// Drafts the code of a view from its layout. While a LayoutView is read, it reports here what the layout
/// names and its bindings don't list yet. So whoever begins a view prints that in its `onLoadCompleted`, for
/// once:
///
///     PanelInitHelper::instance()->printDraft("PanelConfirm");
class PanelInitHelper {
public:
    using Members = std::map<std::string, std::string>;  ///< Class of the element by name.

    static PanelInitHelper* instance();

    void addMemberVar(const engine::Node* node, const std::string& name);
    void addSelector(const std::string& name);
    void setPanelClassName(const std::string& name) { m_className = name; }
    void clear();
    /// Prints all that the layout has left to draft, and forgets it.
    void printDraft(const std::string& className) {
        setPanelClassName(className);
        printPanelMemberVar();
        printPanelSelector();
        clear();
    }

    // To standard output: what goes into the header, the .cpp and the bindings
    void printPanelMemberVar() const { printPanelMemberVar(m_members); }
    void printPanelMemberVar(const Members& members) const;
    void printPanelSelector() const { printPanelSelector(m_className, m_selectors); }
    void printPanelSelector(const std::string& className, const std::vector<std::string>& selectors) const;

private:
    PanelInitHelper() = default;

    std::string m_className;
    Members m_members;
    std::vector<std::string> m_selectors;
};
