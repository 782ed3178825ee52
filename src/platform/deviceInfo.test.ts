import { Platform } from 'react-native';

test("Android's API level stays a number", () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(35);
  expect(require('./deviceInfo').deviceInfo.osVersion).toBe(35);
});
