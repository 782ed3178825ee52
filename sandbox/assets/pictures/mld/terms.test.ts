/*
 * Ties the figures used in the pictures to the debentures in the catalogue, then checks the
 * payouts that follow from them.
 */
import { mldOffers } from '../../../bonds/catalogue/mlds';
import { ACCELERATOR, BALANCED, FACE_VALUE, returnOf, worth } from './terms';

test('the pictures are drawn from the terms of the debentures on offer', () => {
  for (const { product, faceValue, more } of mldOffers(Date.now())) {
    const { multiplier, floor, cap } = product === 'mld3' ? ACCELERATOR : BALANCED;
    expect(faceValue).toBe(FACE_VALUE);
    expect(more).toMatchObject({ multiplier, minReturns: floor, maxReturns: cap });
  }
});

// The rows cover the floor, the plain range and the cap. At 22 percent the accelerator reaches its
// cap exactly: 22 * 1.5 = 33.
test.each([
  [-20, '₹1,14,000', '₹1,00,000'],
  [10, '₹1,14,000', '₹1,15,000'],
  [22, '₹1,22,000', '₹1,33,000'],
  [40, '₹1,30,000', '₹1,33,000'],
])('with the Nifty at %d percent, the debentures pay %s and %s', (nifty, balanced, accelerator) => {
  expect(worth(returnOf(BALANCED, nifty))).toBe(balanced);
  expect(worth(returnOf(ACCELERATOR, nifty))).toBe(accelerator);
});
