import { recordEvent } from './sentEvents';

declare const device: { events(): unknown[] };

test('tokens in an event are redacted', () => {
  recordEvent('Branch', 'SignupComplete', { userId: '7', session: { token: 'secret' } });
  recordEvent('Phone', 'open', { url: 'https://api.example/launch?token=secret&redir=x' });
  const recorded = JSON.stringify(device.events());
  expect(recorded).toContain('"token"');
  expect(recorded).toContain('&redir=x');
  expect(recorded).not.toContain('secret');
});
