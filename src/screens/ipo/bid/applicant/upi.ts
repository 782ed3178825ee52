/*
 * Splits a UPI id into the two parts that the form edits, and lists the handles to choose from.
 */
import { IPO_UPI_HANDLES } from '@/constants/upiHandles';
import type { PlatformName } from '@/platform/platformName';

export type UpiHandles = typeof IPO_UPI_HANDLES;

/**
 * Sorting works in place, so a copy keeps the shared list as it is.
 */
const byOrder = (handles: UpiHandles) => [...handles].sort((a, b) => a.order - b.order);

export const offeredHandles = (handles: UpiHandles, platform: PlatformName) =>
  byOrder(handles).filter((entry) => entry[platform]);

/** The id last used on this page, else the stored one, split before its "@". */
export function initialUpi(currentUpiId: string, storedUpiId = '') {
  // An empty id splits into one empty part and no handle, so both halves fall through to the
  // stored id.
  const [currentPart, currentHandle] = currentUpiId.split('@');
  const [storedPart = '', storedHandle] = storedUpiId.split('@');
  const handle = currentHandle || storedHandle;
  return {
    localPart: currentPart || storedPart,
    handle: handle ? `@${handle}` : (byOrder(IPO_UPI_HANDLES)[0]?.handle ?? ''),
  };
}
