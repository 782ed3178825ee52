/*
 * Lists bullion orders that arrive as route parameters; nothing is fetched here.
 * `listedTransactions` filters and sorts them, and each one is drawn by a `TransactionCard`.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/common/headers/Header';
import { Screen } from '@/components/common/Screen';
import { EmptyView } from '@/components/common/StateViews';
import type { RouteOf } from '@/services/routeParams';
import { listedTransactions } from './listedTransactions';
import { TransactionCard } from './TransactionCard';

/** All orders that the list on the previous screen has. */
export function TransactionsScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<'TransactionsScreen'>>();
  // Without parameters the list is empty. The title falls back further down with `||`, so an empty
  // one is replaced as well.
  const { transactions = [], title } = params ?? {};
  // Orders without an ID are gone after this, so each row has a key, and the empty view also
  // appears if no order has an ID.
  const listed = listedTransactions(transactions);
  // One element for both branches: above the empty view, or as the list's header, where it scrolls
  // away with the cards.
  const header = (
    <Header
      type="generic"
      showNavLeft
      navLeftIcon="arrow-narrow-left"
      navLeftCallback={navigation.goBack}
      title={title || 'Transactions'}
    />
  );
  // `FlashList` does its own scrolling and needs a bounded height to render just the rows in view,
  // so the screen must not scroll around it.
  return (
    <Screen scrolls={false}>
      {listed.length === 0 ? (
        <>
          {header}
          <EmptyView title="There are no transactions yet" />
        </>
      ) : (
        <FlashList
          data={listed}
          keyExtractor={({ orderId }) => String(orderId)}
          renderItem={({ item }) => <TransactionCard transaction={item} />}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={header}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
        />
      )}
    </Screen>
  );
}

/**
 * Defined outside the screen to keep its identity; a component created on each render would be
 * mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingBottom: 18 },
  gap: { height: 18 },
});
