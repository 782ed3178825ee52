import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { API_ENDPOINT, ENVIRONMENTS } from '@/settings/environments';
import {
  END_POINT_KEY,
  getWebEndPoint,
  getWebUrl,
  init,
  onEnvironmentChange,
  updateEndPoint,
  ZEF_ENDPOINT,
} from './endPoint';

const { INDIA } = ENVIRONMENTS;
const setEndPoint = jest.fn(async () => {});
const reset = jest.spyOn(NavigationService, 'reset');
onEnvironmentChange('bonds', setEndPoint);

beforeEach(() => {
  jest.useFakeTimers();
  updateEndPoint(API_ENDPOINT);
});
afterEach(() => storage.clear());

test('a stored environment applies at startup; a switch also updates the product clients', async () => {
  await init(true);
  jest.runAllTimers();
  expect(ZEF_ENDPOINT).toBe(API_ENDPOINT);

  await storage.setItem(END_POINT_KEY, INDIA.main);
  await init();
  jest.runAllTimers();
  expect([ZEF_ENDPOINT, getWebEndPoint(), getWebUrl()]).toEqual([
    INDIA.main,
    INDIA.web,
    INDIA.bondsWeb,
  ]);
  expect(setEndPoint).not.toHaveBeenCalled();

  await init(true);
  jest.advanceTimersByTime(499);
  expect(setEndPoint).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(setEndPoint).toHaveBeenCalledTimes(1);
  expect(reset).toHaveBeenCalledTimes(1);
});

test('a custom base URL has no web URLs', () => {
  updateEndPoint('https://mine.example/');
  expect([getWebEndPoint(), getWebUrl()]).toEqual([undefined, undefined]);
});
