import { threePartVersion } from './version';

test.each([
  ['2.5', '2.5.0'],
  ['3.10.2.1', '3.10.2'],
  ['1.02.3', '1.2.3'],
  ['4', '4.0.0'],
  ['', '0.0.0'],
])('version "%s" is %s', (version, threeParts) => {
  expect(threePartVersion(version)).toBe(threeParts);
});
