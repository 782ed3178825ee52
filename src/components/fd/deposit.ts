/*
 * Holds what deposit screens share: recognising a deposit, working out its best rate and starting
 * a booking. Booking ends in `openPartner` when the product has a link and in an error toast when
 * it has none.
 */
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { formatNumber, MISSING } from '@/utils/figures';
import { openPartner, showNotBookable } from './openPartner';

/**
 * As a type guard, it lets callers use the `FdProduct` fields after a true result.
 */
export const isDeposit = (item: FdProduct | AssetRecord): item is FdProduct =>
  item.productType === 'fd';

/** The highest yearly rate over all tenures, in per cent with two decimals; "--" for no tenures. */
export function bestRate(
  { returnsAndTenure = [] }: Pick<FdProduct, 'returnsAndTenure'>,
  { isSenior }: { isSenior: boolean },
): string {
  // The women's bonus is added for everyone, the senior bonus on request: 7.5 + 0.25 + 0.5 = 8.25
  // for a senior, 7.75 otherwise.
  const rates = returnsAndTenure.map(
    ({ returns, womenBenefits = 0, seniorCitizenBenefits = 0 }) =>
      returns + womenBenefits + (isSenior ? seniorCitizenBenefits : 0),
  );
  // The length check matters because `Math.max()` without arguments is -Infinity.
  return rates.length > 0 ? formatNumber(Math.max(...rates), { style: 'fixed' }) : MISSING;
}

/** Opens the partner's booking page. */
export function bookDeposit({ product, appDeepLink }: FdProduct): void {
  if (!appDeepLink) {
    showNotBookable();
    return;
  }
  // Logged after the link check, so presses on deposits that cannot be booked are not counted.
  AnalyticsService.logEvent({
    eventName: ANALYTICS_EVENTS.FD_BookFD_ButtonClick.eventName,
    eventData: { assetCode: product },
  });
  openPartner(`?${appDeepLink}`);
}
