/** @jest-environment jsdom */
import { onHardwareBack } from './hardwareBack.web';

declare const device: { pressBack(): void };

test('the newest listener is called first, and returning true consumes the press', () => {
  const calls: string[] = [];
  const listen = (name: string, consumes: boolean) =>
    onHardwareBack(() => {
      calls.push(name);
      return consumes;
    });
  listen('screen', true);
  listen('lock, hidden', false);
  const unsubscribeSheet = listen('sheet', true);

  device.pressBack();
  unsubscribeSheet();
  device.pressBack();
  expect(calls).toEqual(['sheet', 'lock, hidden', 'screen']);
});
