import { recordEvent } from './sentEvents';

declare const device: { events(): unknown[] };

test('a token that slips into an event is named, but not kept', () => {
  recordEvent('Branch', 'SignupComplete', { userId: '7', session: { token: 'secret' } });
  recordEvent('Phone', 'open', { url: 'https://api.example/launch?token=secret&redir=x' });
  const noted = JSON.stringify(device.events());
  expect(noted).toContain('"token"');
  expect(noted).toContain('&redir=x');
  expect(noted).not.toContain('secret');
});
