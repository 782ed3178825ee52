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

export function readScreen(root: () => Fiber): Element {
  const renders = renderCount();
  if (last.screen && last.renders === renders) return last.screen;
  const fiber = root();
  const screen: Element = { type: 'screen', props: {}, children: [], fiber };
  readChildren(fiber, screen);
  last = { screen, renders };
  return screen;
}

export function findAll(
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

export const textOf = (element: Element | string): string =>
  typeof element === 'string' ? element : element.children.map(textOf).join(' ');

export const labelOf = ({ props }: Element): string | undefined =>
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

export function hasRole(element: Element, role: string): boolean {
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

export function press(element: Element) {
  if (!isTouchable(element)) return;
  fire(element, 'onPressIn', { currentTarget: { measureInWindow() {} } });
  fire(element, 'onPress');
}

export const type = (element: Element, text: string) => fire(element, 'onChangeText', text);

/** Scrolls to the end of a page's text. */
export const readToEnd = (scrollView: Element) =>
  withLayout(() => fire(scrollView, 'onLayout', { nativeEvent: { layout: { height: 600 } } }));
