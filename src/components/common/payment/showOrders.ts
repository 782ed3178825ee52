import type { RefObject } from 'react';
import type { View } from 'react-native';
import { waitSignedIn } from '@/http/signOutWatch';
import { showProgressToast, showToast } from '@/platform/toast';
import { type AssetOrders, isListLate } from '@/services/payments/assetOrders';
import type { PageScrollHandle } from '../lists/PageScroll';

/** For the page to lay out what it has loaded, in milliseconds. */
const LAYOUT_MS = 100;

interface Place {
  page: RefObject<PageScrollHandle | null>;
  section: RefObject<View | null>;
  /** Loads the orders again. Resolves when they are there. */
  reload(): Promise<unknown>;
}

/**
 * Scrolls to the user's orders of an asset. A host may list the last one some seconds later, and one from another
 * phone is in no record.
 */
export async function showOrders(
  known: Pick<AssetOrders, 'orders'>,
  { page, section, reload }: Place,
): Promise<void> {
  if (isListLate(known) || !section.current) {
    const hideProgress = showProgressToast('Loading your orders …');
    await reload();
    hideProgress();
    if (!(await waitSignedIn(LAYOUT_MS))) return;
  }
  if (section.current) page.current?.scrollToView(section.current);
  else if (page.current) showToast('error', NOT_LISTED);
}

const NOT_LISTED = 'Your order is not listed yet. Please try again in a few seconds.';
