#pragma once

#include <map>
#include <string>
#include <vector>

namespace engine {
class Node;
}

/// Writes a draft of a view's code from its layout. When a LayoutView is read, it reports here all names in
/// the layout that its bindings don't list yet. When you begin a new view, print the draft once, in its
/// `onLoadCompleted`:
///
///     PanelInitHelper::instance()->printDraft("PanelConfirm");
class PanelInitHelper {
public:
    /// The class of each element, by the element's name.
    using Members = std::map<std::string, std::string>;

    static PanelInitHelper* instance();

    void addMemberVar(const engine::Node* node, const std::string& name);
    void addSelector(const std::string& name);
    void setPanelClassName(const std::string& name) { m_className = name; }
    void clear();
    /// Prints the draft for all reported names, and forgets them.
    void printDraft(const std::string& className) {
        setPanelClassName(className);
        printPanelMemberVar();
        printPanelSelector();
        clear();
    }

    // Print the lines for the header, the .cpp and the bindings to standard output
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
