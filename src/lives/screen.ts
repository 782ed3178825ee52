import { type Fiber, flush } from './react';

// Reads the screen in one pass over React's own tree. The queries of the testing library search it
// again for every view, which takes longer than rendering it.

/** A view of the system, such as a "Text" or a "TextInput". */
export interface Element {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: the views of the system have no types here
  props: any;
  children: (Element | string)[];
  /** It is no part of the screen for screen readers, and so for the user of this phone. */
  isHidden: boolean;
  fiber: Fiber;
}

type Style = { display?: string; pointerEvents?: string } | readonly Style[] | null | undefined;

/** The last style counts. */
function styleOf(name: 'display' | 'pointerEvents', style: Style): string | undefined {
  if (!Array.isArray(style)) return (style as { [name]?: string } | null | undefined)?.[name];
  return style.reduceRight((found, each) => found ?? styleOf(name, each), undefined);
}

const isHiding = ({ props }: Element) =>
  Boolean(props['aria-hidden'] || props.accessibilityElementsHidden) ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  styleOf('display', props.style) === 'none';

function readChildren(parent: Fiber, element: Element) {
  for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
    const { type, memoizedProps: props } = fiber;
    if (typeof props === 'string') element.children.push(props);
    else if (typeof type !== 'string') readChildren(fiber, element);
    else {
      const child = { type, props, children: [], isHidden: element.isHidden, fiber };
      child.isHidden ||= isHiding(child);
      element.children.push(child);
      readChildren(fiber, child);
    }
  }
}

export function readScreen(fiber: Fiber): Element {
  const screen = { type: 'screen', props: {}, children: [], isHidden: false, fiber };
  readChildren(fiber, screen);
  return screen;
}

export function findAll(element: Element, isWanted: (element: Element) => boolean): Element[] {
  const found = element.children.flatMap((child) =>
    typeof child === 'string' ? [] : findAll(child, isWanted),
  );
  return isWanted(element) ? [element, ...found] : found;
}

export const textOf = (element: Element | string): string =>
  typeof element === 'string' ? element : element.children.map(textOf).join(' ');

export const labelOf = ({ props }: Element): string | undefined =>
  props['aria-label'] ?? props.accessibilityLabel;

export function hasRole({ type, props, isHidden }: Element, role: RegExp): boolean {
  const isAccessible = props.accessible ?? /^(Text|TextInput|RCTSwitch)$/.test(type);
  return isAccessible && !isHidden && role.test(props.role ?? props.accessibilityRole);
}

function isTouchable(element: Element): boolean {
  let blocking = /^(none|box-none)$/;
  for (let fiber: Fiber | null = element.fiber; fiber; fiber = fiber.return) {
    const { type, memoizedProps: props } = fiber;
    if (typeof type !== 'string' || !props || typeof props === 'string') continue;
    const events = props.pointerEvents ?? styleOf('pointerEvents', props.style as Style);
    if (blocking.test(String(events))) return false;
    blocking = /^(none|box-only)$/;
  }
  return true;
}

/** Calls the handler of the element, or of the component around it that has one. */
export function fire(element: Element, event: 'onPress' | 'onChangeText', ...given: unknown[]) {
  if (event === 'onPress' && !isTouchable(element)) return;
  for (let fiber: Fiber | null = element.fiber; fiber; fiber = fiber.return) {
    const { memoizedProps: props } = fiber;
    const handler = props && typeof props !== 'string' && props[event];
    if (typeof handler !== 'function') continue;
    handler(...given);
    flush();
    return;
  }
}
