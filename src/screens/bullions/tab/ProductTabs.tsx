/*
 * Draws one tab per bullion product and keeps the choice in the store instead of local state. A
 * press runs `select`, which stores the code and then logs the event; the highlighted tab follows
 * `activeProductCode`.
 */
import { TabSizes, Tabs, TabTypes } from '@/components/common/tabs/Tabs';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setActiveProductCode } from '@/store/bullions/bullions';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { productEvent } from './productEvent';

/** Stand for gold and silver until the products have loaded. */
const LOADING_TABS = [{ value: 1 }, { value: 2 }];

export function ProductTabs({ isLoading }: { isLoading: boolean }) {
  const dispatch = useAppDispatch();
  const products = useAppSelector(({ bullions }) => bullions.products);
  const activeProductCode = useAppSelector(({ bullions }) => bullions.activeProductCode);
  const look = { type: TabTypes.UnderlineTab, size: TabSizes.MD };

  // Stays below the hooks, which React needs to run in the same order on every render.
  if (isLoading) return <Tabs {...look} tabs={LOADING_TABS} loading />;

  const select = (productCode: string) => {
    // A code that isn't in the list gives an empty name, and `productEvent` then returns an empty
    // event name.
    const productName = products.find(({ code }) => code === productCode)?.name ?? '';
    dispatch(setActiveProductCode(productCode));
    AnalyticsService.logEvent(productEvent({ productCode, productName }, 'Tab', 'BullionHome_'));
  };
  return (
    <Tabs
      {...look}
      tabs={products.map(({ code, name }) => ({ title: name, value: code }))}
      activeTab={activeProductCode}
      onTabPress={(value) => select(String(value))}
    />
  );
}
