import { type Fiber, flush, renderCount, withLayout } from './react';

// Reads the screen in one pass over React's own tree. The queries of the testing library search it
// again for every view, which takes longer than rendering it.

/** A view of the system, such as a "Text" or a "TextInput". */
export interface Element {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: the views of the system have no types here
  props: any;
  children: (Element | string)[];
  parent?: Element;
  fiber: Fiber;
}

export interface Control {
  name: string;
  node: Element;
}

type Style = { display?: string; pointerEvents?: string } | readonly Style[] | null | undefined;

/** The last style counts. */
function styleOf(name: 'display' | 'pointerEvents', style: Style): string | undefined {
  if (!Array.isArray(style)) return (style as { [name]?: string } | null | undefined)?.[name];
  return style.reduceRight((found, each) => found ?? styleOf(name, each), undefined);
}

function readChildren(fiber: Fiber, parent: Element) {
  for (let each = fiber.child; each; each = each.sibling) {
    const { type, memoizedProps: props } = each;
    if (typeof props === 'string') parent.children.push(props);
    else if (typeof type !== 'string') readChildren(each, parent);
    else {
      const child = { type, props, children: [], parent, fiber: each };
      parent.children.push(child);
      readChildren(each, child);
    }
  }
}

let last = { screen: undefined as Element | undefined, renders: 0 };

function readScreen(root: () => Fiber): Element {
  const renders = renderCount();
  if (last.screen && last.renders === renders) return last.screen;
  const fiber = root();
  const screen: Element = { type: 'screen', props: {}, children: [], fiber };
  readChildren(fiber, screen);
  last = { screen, renders };
  return screen;
}

function findAll(
  element: Element,
  isWanted: (element: Element) => boolean,
  found: Element[] = [],
): Element[] {
  if (isWanted(element)) found.push(element);
  for (const child of element.children) {
    if (typeof child !== 'string') findAll(child, isWanted, found);
  }
  return found;
}

const textOf = (element: Element | string): string =>
  typeof element === 'string'
    ? element.replaceAll('\u00a0', ' ')
    : element.children.map(textOf).join(' ');

const labelOf = ({ props }: Element): string | undefined =>
  props['aria-label'] ?? props.accessibilityLabel;

/** As for a screen reader. */
function isHidden({ props, parent }: Element): boolean {
  return (
    Boolean(props['aria-hidden'] || props.accessibilityElementsHidden) ||
    props.importantForAccessibility === 'no-hide-descendants' ||
    styleOf('display', props.style) === 'none' ||
    (parent !== undefined && isHidden(parent))
  );
}

function hasRole(element: Element, role: string): boolean {
  const { type, props } = element;
  const isAccessible = props.accessible ?? /^(Text|TextInput|RCTSwitch)$/.test(type);
  return (props.role ?? props.accessibilityRole) === role && isAccessible && !isHidden(element);
}

function isTouchable({ props, parent }: Element, untouchable = /^(none|box-none)$/): boolean {
  const events = props.pointerEvents ?? styleOf('pointerEvents', props.style);
  if (events && untouchable.test(events)) return false;
  return !parent || isTouchable(parent, /^(none|box-only)$/);
}

/** Calls the handler of the component that the element belongs to. */
function fire(element: Element, event: string, ...given: unknown[]) {
  for (let fiber: Fiber | null = element.fiber; fiber; fiber = fiber.return) {
    const { memoizedProps: props } = fiber;
    const handler = props && typeof props !== 'string' && props[event];
    if (typeof handler !== 'function') continue;
    handler(...given);
    flush();
    return;
  }
}

const FINGER = { currentTarget: { measureInWindow() {} } };

export function press(element: Element) {
  if (!isTouchable(element)) return;
  fire(element, 'onPressIn', FINGER);
  fire(element, 'onPress');
}

export const type = (element: Element, text: string) => fire(element, 'onChangeText', text);

/** What the user sees of the app, whose tree `root` returns. */
export function createScreen(root: () => Fiber) {
  const screen = () => readScreen(root);
  const views = (type: string, within = screen()) => findAll(within, (view) => view.type === type);
  const pages = () => views('RNSScreen');
  /** The topmost sheet of the app. */
  const sheet = () => views('Modal').at(-1);
  /** Another app's page over this one, where the user pays. */
  const checkout = () => views('RNSFullWindowOverlay').at(-1);
  const layer = () => checkout() ?? sheet();
  const front = () => layer() ?? pages().at(-1);

  function buttons(): Control[] {
    const within = front();
    if (!within) return [];
    return ['button', 'radio']
      .flatMap((role) => findAll(within, (view) => hasRole(view, role)))
      .filter(({ props }) => {
        const { disabled, checked } = props.accessibilityState ?? {};
        return !(props['aria-disabled'] ?? disabled) && !(props['aria-checked'] ?? checked);
      })
      .map((node) => {
        const name = labelOf(node) ?? textOf(node);
        return { node, name: name.replace(/₹.*/, '₹').trim() };
      });
  }

  return {
    pages,
    sheet,
    checkout,
    layer,
    buttons,
    isSignedOut: () =>
      findAll(screen(), (view) => labelOf(view) === 'Mobile number').length > 0 ||
      (pages().length === 1 && /Your money/.test(textOf(screen())) && buttons().length === 1),
    /** What the user sees first: a sheet, or the page. */
    frontText: () => textOf(front() ?? ''),
    pageText: () => pages().slice(-1).map(textOf).join(''),
    /** Fields into which something can be typed. */
    fields: (): Control[] =>
      views('TextInput', front()).map((node) => ({ node, name: labelOf(node) ?? '' })),
    webPage: () => views('WebView', front()).at(-1),
    /** Scrolls to the end of a page's text. */
    readToEnd() {
      const scrollView = views('RCTScrollView', front()).at(-1);
      const event = { nativeEvent: { layout: { height: 600 } } };
      if (scrollView) withLayout(() => fire(scrollView, 'onLayout', event));
    },
  };
}
