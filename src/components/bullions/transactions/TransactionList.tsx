import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { BullionTransactionItem } from '@/api/bullionRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { TransactionRows } from './TransactionRows';
import { transactionsTitle } from './transactionItem';

interface Props {
  transactions?: BullionTransactionItem[];
  title?: string;
  /** The metal and, for the orders of a SIP, its plan: they name the full list. */
  product?: string;
  mode?: string;
}

const RECENT_COUNT = 3;

/** The first orders of a list, and a button that opens all of them. */
export function TransactionList({ transactions = [], title, product, mode }: Props) {
  const { theme } = useTheme();
  const navigation = useNavigation();
  if (transactions.length === 0) return null;

  const showAll = () =>
    navigation.navigate('TransactionsScreen', {
      transactions,
      title: transactionsTitle(product, mode),
    });
  const border = { borderColor: Color.Stroke.default[theme] };
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS}>
        {title || 'Transactions'}
      </Text>
      <View style={[styles.box, border]}>
        <TransactionRows transactions={transactions.slice(0, RECENT_COUNT)} />
        <View style={[styles.footer, border]}>
          <RegularButton size="M" style="secondary" label="View more" onPress={showAll} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  box: { borderWidth: 1, borderRadius: Radius.XL },
  footer: { padding: Space.S7, borderTopWidth: 1 },
});
