/*
 * Shows a full list of orders, handed over in the route params by the card that opened it. The
 * type in the params selects the title and the list component: "fd" means fixed deposits, and
 * anything else means unlisted shares.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackChevron } from '@/components/common/headers/BackChevron';
import { Screen } from '@/components/common/Screen';
import { EmptyView } from '@/components/common/StateViews';
import { FdRecentTransactions } from '@/components/fd/FdRecentTransactions';
import type { RouteOf } from '@/services/routeParams';
import { PortfolioEquityTransaction } from './PortfolioEquityTransaction';

/** The orders behind one of the portfolio's cards. */
export function PortScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'PortScreen'>>();
  const title =
    params?.type === 'fd' ? 'Fixed Deposit Transactions' : 'Unlisted Shares Transactions';

  // A layout effect sets the header before the screen is painted, so the default title and back
  // button don't flash up.
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerBackVisible: false,
      headerLeft: () => <BackChevron onPress={() => navigation.goBack()} />,
    });
  }, [navigation, title]);

  // Covers missing params, as when a link opens the screen, an empty list, and a list in which no
  // order has an id.
  if (!params?.transactions?.some(({ orderId }) => orderId)) {
    return (
      <Screen hasHeader>
        <EmptyView title="There are no transactions yet" />
      </Screen>
    );
  }
  return (
    <Screen hasHeader>
      {params.type === 'fd' ? (
        <FdRecentTransactions
          showsAll
          transactions={params.transactions}
          sectionRef={params.sectionRef}
        />
      ) : (
        <PortfolioEquityTransaction transactions={params.transactions} />
      )}
    </Screen>
  );
}
