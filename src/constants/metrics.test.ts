function metricsOn(width: number, height: number): typeof import('./metrics') {
  jest.resetModules();
  const size = { width, height, scale: 3, fontScale: 1 };
  require('react-native').Dimensions.set({ window: size, screen: size });
  return require('./metrics');
}

test.each([
  [360, 800, 1],
  [412, 640, 1],
  [720, 1280, 2],
])('on a window of %s by %s designs are drawn %s times as large', (width, height, factor) => {
  expect(metricsOn(width, height)).toMatchObject({
    scaleFactor: factor,
    CONTENT_WIDTH: width - 32,
  });
});

test('sizes scale to whole numbers, and turning the phone changes nothing', () => {
  const { scaleWidth, scaleHeight, scaleFont } = metricsOn(360, 812);
  const turned = { width: 812, height: 360, scale: 3, fontScale: 1 };
  require('react-native').Dimensions.set({ window: turned, screen: turned });

  expect([scaleWidth(16), scaleWidth(5), scaleWidth(0)]).toEqual([18, 6, 0]);
  expect([scaleHeight(16), scaleFont(14)]).toEqual([16, 14]);
});
