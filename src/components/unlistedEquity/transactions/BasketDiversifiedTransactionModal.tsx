import { ScrollView, StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { DialogLayer } from '@/components/common/sheets/DialogLayer';
import { Touchable } from '@/components/common/Touchable';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import { OrderCard } from './OrderCard';

interface Props {
  /** The orders for the basket's shares. */
  transactions: UnlistedTransaction[];
  isBasketTransactionModal: boolean;
  setIsBasketTransactionModal(isOpen: boolean): void;
}

const TITLE = 'Basket Breakup Transactions';

export function BasketDiversifiedTransactionModal({
  transactions,
  isBasketTransactionModal,
  setIsBasketTransactionModal,
}: Props) {
  const close = () => setIsBasketTransactionModal(false);

  return (
    <DialogLayer
      isOpen={isBasketTransactionModal}
      label={TITLE}
      onBack={close}
      style={styles.panel}
    >
      <View style={styles.header}>
        <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.title}>
          {TITLE}
        </Text>
        <Touchable aria-label="Close" onPress={close} style={styles.close}>
          <Text defaultStyle={TextStyles.Compact.Regular.L} color="mid">
            ✕
          </Text>
        </Touchable>
      </View>
      {/* Each card renders its status sheet inside this layer, so iOS presents it on top. */}
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {sortNewestFirst(transactions).map((order, index) =>
          order.orderId ? (
            <OrderCard
              key={`${order.orderId}:${order.ISIN}`}
              transaction={order}
              index={index}
              type="basket"
            />
          ) : null,
        )}
      </ScrollView>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '95%',
    height: '90%',
    overflow: 'hidden',
    borderRadius: 20,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Space.S4,
    paddingLeft: Space.S7,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
  },
  title: { flex: 1 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
