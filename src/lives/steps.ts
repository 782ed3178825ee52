import type { RequestFault } from './line';
import type { PhoneFault } from './phone';
import type { QuirkKind } from './quirks';

/** What happens next in a life. `wait` is the time after it, in milliseconds. */
export type Step =
  /** A button of the app, of an alert, or of a partner's page in a web view. */
  | { do: 'press' | 'answer' | 'choose' | 'other phone'; name: string; wait: number }
  | { do: 'type'; name: string; text: string; wait: number }
  | { do: 'wait' | 'back' | 'leave' | 'restart' | 'end session'; wait: number }
  /** The hosts are like this for the rest of the life; `wait` is how late they are. */
  | { do: 'host'; kind: QuirkKind; name?: string; wait: number }
  /** The next request of that name goes wrong; `wait` is how slow it is. */
  | { do: 'fault'; kind: RequestFault; request: string; wait: number }
  /** The phone has this fault for the time of `wait`. */
  | { do: 'fault'; kind: PhoneFault; request?: undefined; wait: number };

/** Lives that once went wrong, by what happened. */
export type Found = Record<string, Step[]>;

export function describeStep(step: Step): string {
  const seconds = `${step.wait / 1000}s`;
  if (step.do === 'fault') {
    return `FAULT ${step.request ? `the next "${step.request}": ` : ''}${step.kind}, ${seconds}`;
  }
  if (step.do === 'host') {
    return `HOST ${step.kind}${step.name ? ` "${step.name}"` : ''}${step.wait ? `, ${seconds}` : ''}`;
  }
  const object = 'name' in step ? ` ${step.name}` : '';
  const text = 'text' in step ? `: ${step.text}` : '';
  return `${step.do.toUpperCase()}${object}${text}, ${seconds}`;
}
