import { addDeviceControls } from './deviceControls';

interface SentEvent {
  to: string;
  name: string;
  values: Record<string, unknown>;
}

const sent: SentEvent[] = [];
addDeviceControls({ events: () => sent });

function redactTokens(key: string, value: unknown): unknown {
  if (/token/i.test(key) && value) return '(a token)';
  return typeof value === 'string' ? value.replace(/(token=)[^&\s]+/gi, '$1(a token)') : value;
}

/** Records an outgoing event for tests, with tokens redacted. */
export function recordEvent(to: string, name: string, values: object = {}): void {
  sent.push({ to, name, values: JSON.parse(JSON.stringify(values, redactTokens)) });
}
