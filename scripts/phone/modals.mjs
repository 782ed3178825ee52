import { textOf } from './screen.mjs';
import { createUikit } from './uikit.mjs';

/** React Native may still react to the end of a transition. */
const SETTLING_MS = 300;

const isModal = ({ name }) => /ModalHostView/.test(name);
const isRoute = ({ name }) => name === 'RNSScreen';

const nameOf = (node) => textOf([node]).slice(0, 60);

/** Each with the modal in which it is, if any. iOS opens none on a covered screen. */
const findModals = (nodes, owner, isCovered = false) =>
  nodes.flatMap((node) => {
    const isBelow = isCovered || (isRoute(node) && node !== nodes.findLast(isRoute));
    if (!isModal(node)) return findModals(node.children, owner, isBelow);
    return [{ node, owner, isCovered: isBelow }, ...findModals(node.children, node.tag, isBelow)];
  });

function createModal(owner) {
  const modal = { owner, isOpen: false };
  return Object.assign(modal, { page: { modal } });
}

/**
 * Opens and closes React Native's modals on an iPhone, as RCTModalHostViewComponentView.mm does. A modal that
 * React shows and the screen doesn't, or the other way round, is a fault.
 */
export function createModals({ isRunning, reportError }) {
  const uikit = createUikit();
  /** By the tags of their nodes, the outer ones first. */
  const modals = new Map();
  let timer;

  function check() {
    timer = undefined;
    if (!isRunning()) return;
    if (uikit.isMoving()) return watch();
    const openPages = uikit.openPages();
    for (const { node, page, isOpen } of modals.values()) {
      if (isOpen && !openPages.includes(page))
        reportError(`iOS doesn't show a layer that the app has opened: ${nameOf(node)}`);
    }
    for (const { modal } of openPages) {
      if (modal && !modal.isOpen)
        reportError(`iOS still shows a layer that the app has closed: ${nameOf(modal.node)}`);
    }
  }

  function watch() {
    clearTimeout(timer);
    timer = setTimeout(check, SETTLING_MS);
  }

  function update(modal, shouldBeOpen, send) {
    if (modal.isOpen === shouldBeOpen) return;
    modal.isOpen = shouldBeOpen;
    const { node, page, owner } = modal;
    const isAnimated = node.props.animationType !== 'none';
    const report = (event) => () => {
      if (isRunning() && modals.has(node.tag)) send(modal.node, event);
    };
    if (!shouldBeOpen) uikit.close(page, { isAnimated, onClosed: report('topDismiss') });
    else uikit.open(page, owner?.page ?? uikit.app, { isAnimated, onOpen: report('topShow') });
    watch();
  }

  return {
    /** Called with everything that React has drawn. */
    draw(roots, send) {
      const found = findModals(roots);
      const tags = new Set(found.map(({ node }) => node.tag));
      // React Native removes the inner ones first.
      for (const modal of [...modals.values()].reverse()) {
        if (tags.has(modal.node.tag)) continue;
        modals.delete(modal.node.tag);
        update(modal, false, send);
      }
      for (const { node, owner, isCovered } of found) {
        if (!modals.has(node.tag)) modals.set(node.tag, createModal(modals.get(owner)));
        const modal = modals.get(node.tag);
        modal.node = node;
        const { visible = false } = node.props;
        if (!visible || !isCovered) update(modal, visible, send);
      }
    },
    /** False while a layer slides in or out, and until the result has been checked. */
    isSettled: () => timer === undefined,
    isMoving: uikit.isMoving,
    /**
     * Opens a page of the system or of a vendor: above all layers, or `aboveFirst` for those that know of
     * one at most.
     */
    openPage(name, { aboveFirst = false } = {}) {
      const page = {};
      const below = aboveFirst ? (uikit.openPages()[0] ?? uikit.app) : uikit.top();
      const opened = new Promise((resolve) => {
        if (!uikit.open(page, below, { onOpen: resolve }))
          reportError(`iOS doesn't open this over the app: ${name}`);
      });
      return {
        opened,
        isOpen: () => uikit.openPages().includes(page) && !page.transition,
        close: () => uikit.close(page),
      };
    },
  };
}
