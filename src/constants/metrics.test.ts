function metricsOn(width: number, height: number): typeof import('./metrics') {
  jest.resetModules();
  const size = { width, height, scale: 3, fontScale: 1 };
  require('react-native').Dimensions.set({ window: size, screen: size });
  return require('./metrics');
}

test.each([
  [360, 800, 1],
  [412, 640, 1],
  [690, 829, 440 / 360],
])('a %s x %s window has a scale factor of %s', (width, height, factor) => {
  expect(metricsOn(width, height)).toMatchObject({
    scaleFactor: factor,
    CONTENT_WIDTH: width - 32,
  });
});

test('a wide window has the margins of a large phone', () => {
  expect(metricsOn(690, 829).scaleWidth(16)).toBe(22);
});

test('sizes scale to whole numbers, and rotating the device changes nothing', () => {
  const { scaleWidth, scaleHeight, scaleFont } = metricsOn(360, 812);
  const rotated = { width: 812, height: 360, scale: 3, fontScale: 1 };
  require('react-native').Dimensions.set({ window: rotated, screen: rotated });

  expect([scaleWidth(16), scaleWidth(5), scaleWidth(0)]).toEqual([18, 6, 0]);
  expect([scaleHeight(16), scaleFont(14)]).toEqual([16, 14]);
});
