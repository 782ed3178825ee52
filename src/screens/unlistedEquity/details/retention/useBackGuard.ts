import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { waitSignedIn } from '@/http/signOutWatch';
import { navigationRef } from '@/platform/navigation';
import type { RouteName } from '@/services/routeParams';
import { useAppSelector } from '@/store/store';
import { selectPurchaseCount } from '@/store/unlistedEquities';
import { logAssetEvent } from '../assetEvents';
import type { AssetDetails } from '../useAssetDetails';
import { shouldRetain } from './retentionRules';

/** Lets the page slide out before the next one slides in. */
const NEXT_PAGE_DELAY_MS = 200;

/**
 * Questions going back, by the header or by Android's button. A sign-out and a move to another
 * screen pass unchecked.
 */
export function useBackGuard(details: AssetDetails) {
  const { asset, assetCode, allAssets, orders, areOrdersKnown, hasFailed } = details;
  const navigation = useNavigation();
  const [counts] = useState(useAppSelector(selectPurchaseCount)); // as they were on opening
  const purchaseCount =
    counts.find(({ product }) => product === assetCode)?.lastMonthPurchaseCount ?? 0;
  const [isAsking, setIsAsking] = useState(false);
  const skipsCheck = useRef(false);

  const mayLeave = useEffectEvent(() => {
    // Who may have invested is let go.
    const retains = !hasFailed && areOrdersKnown && shouldRetain(purchaseCount, orders);
    if (retains) setIsAsking(true);
    else logAssetEvent('US_Asset_Page_Back', asset);
    return !retains;
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const isBack = ['GO_BACK', 'POP'].includes(event.data.action.type);
        if (isBack && !skipsCheck.current && !mayLeave()) event.preventDefault();
      }),
    [navigation],
  );

  useEffect(() => navigation.addListener('blur', () => setIsAsking(false)), [navigation]);

  function goBackUnchecked() {
    skipsCheck.current = true;
    navigation.goBack();
    skipsCheck.current = false;
  }

  function stay() {
    setIsAsking(false);
    logAssetEvent('US_Asset_Page_Back_Continue', asset);
  }

  function onTxnModalConfirm() {
    if (!navigation.isFocused()) return;
    setIsAsking(false);
    logAssetEvent('US_Asset_Page_Back_Discontinue', asset);
    goBackUnchecked();
  }

  /** Swaps this page for that of a related product. */
  async function openProduct(productCode: string) {
    const related = allAssets.find(({ product }) => product === productCode);
    if (!related?.ISIN || !navigation.isFocused()) return;
    goBackUnchecked();
    if (!(await waitSignedIn(NEXT_PAGE_DELAY_MS))) return;
    const params = { isin: related.ISIN, category: related.category ?? '', assetCode: productCode };
    const name: RouteName = 'UnlistedEquityAssetDetailsScreen';
    navigationRef.dispatch(StackActions.push(name, params));
  }

  return { isAsking, purchaseCount, stay, onTxnModalConfirm, openProduct };
}
