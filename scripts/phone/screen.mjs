const isHeader = ({ name }) => name === 'RNSScreenStackHeaderConfig';
const isRoute = ({ name }) => name === 'RNSScreen';
const isField = ({ name }) => /TextInput/.test(name);
const isWebPage = ({ name }) => name === 'RNCWebView';
const addressOf = ({ props }) => props.newSource.baseUrl ?? props.newSource.uri;
const isPressable = ({ handle, props }) =>
  handle?.stateNode?.canonical?.currentProps.onClick && !props.accessibilityState?.disabled;

/** A toast keeps its text below the edge of the screen when its time is over. */
const isHiddenToast = ({ props }) =>
  props.testID === 'toastTouchableContainer' &&
  (props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants');

const withDescendants = (nodes) =>
  nodes
    .filter((node) => !isHiddenToast(node))
    .flatMap((node) => [node, ...withDescendants(node.children)]);

export const textOf = (nodes) =>
  withDescendants(nodes)
    .map(({ props }) => props.text ?? '')
    .join(' ')
    .trim();

const copy = (node, props, children) => ({
  ...node,
  props: { ...node.props, ...props },
  children: children ?? [...node.children],
});

/**
 * Keeps what React Native draws, for a user who reads, presses and types. On iPhones `modals` decides which
 * layers open.
 */
export function createScreen(modals) {
  let roots = [];
  let dispatch;
  const answeredPages = new Set();
  /** How many pages an open web page can go back, by its tag. */
  const historyLengths = new Map();
  const send = (node, event, data) => dispatch(node.handle, event, { target: node.tag, ...data });

  function showOnPage(page, url, historyLength) {
    historyLengths.set(page.tag, historyLength);
    const state = { url, title: '', loading: false, canGoBack: historyLength > 0 };
    send(page, 'topLoadingFinish', state);
  }

  const renderer = {
    createNode: (tag, name, _root, props, handle) => ({
      ...{ tag, name, handle },
      props: props ?? {},
      children: [],
    }),
    cloneNode: (node) => copy(node),
    cloneNodeWithNewChildren: (node) => copy(node, {}, []),
    cloneNodeWithNewProps: (node, props) => copy(node, props),
    cloneNodeWithNewChildrenAndProps: (node, props) => copy(node, props, []),
    createChildSet: () => [],
    appendChild: (parent, child) => parent.children.push(child),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      roots = set;
      modals?.draw(set, send);
    },
    registerEventHandler(handler) {
      dispatch = handler;
    },
    dispatchCommand(node, name) {
      const length = historyLengths.get(node.tag) ?? 0;
      if (name === 'goBack' && length > 0) showOnPage(node, addressOf(node), length - 1);
    },
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };

  /** The topmost route without its header. */
  const content = () =>
    withDescendants(roots)
      .findLast(isRoute)
      ?.children.filter((node) => !isHeader(node)) ?? [];
  const openPage = () => withDescendants(roots).findLast(isWebPage);
  const findControl = (label) =>
    withDescendants(roots).findLast(
      (node) => isPressable(node) && (node.props.accessibilityLabel ?? textOf([node])) === label,
    );

  return {
    renderer: new Proxy(renderer, { get: (known, name) => known[name] ?? (() => undefined) }),
    /** The text of the topmost route. */
    text: () => textOf(content()),
    /** Everything that is drawn, covered screens and toasts included. */
    allText: () => textOf(roots),
    hasContent: () => textOf(content()) !== '' || withDescendants(content()).some(isWebPage),
    hasControl: (label) => findControl(label) !== undefined,
    /** Returns false if there is no such control. */
    press(label) {
      if (modals?.isMoving()) return false; // iOS ignores touches meanwhile
      const control = findControl(label);
      if (!control) return false;
      const touch = { identifier: 0, pageX: 100, pageY: 100, target: control.tag, timestamp: 1 };
      send(control, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      send(control, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
      return true;
    },
    /** Types into the last field. Returns false if there is none. */
    type(text) {
      const field = withDescendants(roots).findLast(isField);
      if (field) send(field, 'topChange', { text, eventCount: 1 });
      return field !== undefined;
    },
    /** Posts a message from an open web page that has posted none yet. */
    postFromPage(message) {
      const page = openPage();
      if (!page || answeredPages.has(page.tag) || modals?.isMoving()) return;
      answeredPages.add(page.tag);
      send(page, 'topMessage', { data: JSON.stringify(message), url: addressOf(page) });
    },
    pageAddress: () => openPage() && addressOf(openPage()),
    /** Follows a link on the open web page. */
    leavePage(url) {
      const request = { url, lockIdentifier: 1, navigationType: 'click', isTopFrame: true };
      const page = openPage();
      send(page, 'topShouldStartLoadWithRequest', request);
      if (openPage()?.tag !== page.tag) return;
      showOnPage(page, url, (historyLengths.get(page.tag) ?? 0) + 1);
    },
    /** Whether the open web page shows the page that it has begun with. */
    isOnFirstPage: () => openPage() && !historyLengths.get(openPage().tag),
    /** The system ends the open web page. Each system has an event of its own for that. */
    endPage: (event) => send(openPage(), event),
    /** Another app's full-screen page has covered the app, and is gone. Only iOS tells the app so. */
    uncover() {
      const route = withDescendants(roots).findLast(isRoute);
      send(route, 'topDisappear');
      send(route, 'topAppear');
    },
  };
}
