import type { RouteName, RouteParams } from '@/services/routeParams';
import type { Control } from './screen';

/** What a product's description can let the user do on the phone. */
export interface Actions {
  /** Returns a button that must be there. */
  expect(name: RegExp): Control;
  wait(ms: number): Promise<void>;
  /** Presses a button, and waits for what it opens. */
  press(name: RegExp, wait?: number): Promise<void>;
  /** For a button that is only there in some states of the page. Resolves with whether it is. */
  pressIfShown(name: RegExp): Promise<boolean>;
  /** Answers several questions alike. */
  pressAll(name: RegExp): Promise<void>;
  readToEnd(): Promise<void>;
  answerIfAsked(name: string): Promise<void>;
  /** Presses a button of a partner's page. */
  choose(name: RegExp): Promise<void>;
  type(label: string, text: string): Promise<void>;
  openLink(link: string): void;
  /** For a page without a link. */
  openScreen<Name extends RouteName>(name: Name, params: RouteParams[Name]): void;
}
