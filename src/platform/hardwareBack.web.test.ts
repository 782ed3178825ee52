/** @jest-environment jsdom */
import { onHardwareBack } from './hardwareBack.web';

declare const device: { pressBack(): void };

test('the newest listener is asked first, and one that takes the press keeps it', () => {
  const asked: string[] = [];
  const listen = (name: string, takes: boolean) =>
    onHardwareBack(() => {
      asked.push(name);
      return takes;
    });
  listen('screen', true);
  listen('lock, hidden', false);
  const endSheet = listen('sheet', true);

  device.pressBack();
  endSheet();
  device.pressBack();
  expect(asked).toEqual(['sheet', 'lock, hidden', 'screen']);
});
