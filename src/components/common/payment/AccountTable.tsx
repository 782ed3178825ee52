import { StyleSheet, View } from 'react-native';
import { scaleFactor } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Color } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { CopyButton } from '../buttons/CopyButton';

interface AccountRow {
  label: string;
  /** Apart from the value, since iOS copies a selectable text only as a whole. */
  prefix?: string;
  value?: string;
  color?: string;
  /** Adds a button that copies the value, and names it: "account number". */
  copyName?: string;
  /** Copied in place of the value. */
  copyText?: string;
}

interface Props {
  rows: readonly AccountRow[];
  fontSize: number;
  /** Lets the user select and copy each value. */
  isSelectable?: boolean;
}

/** The details of the bank account that a transfer goes to. */
export function AccountTable({ rows, fontSize, isSelectable = false }: Props) {
  const text = [styles.text, { fontSize }];
  return (
    <View style={styles.table}>
      {rows.map(
        ({ label, prefix, value, color = legacyColors.text, copyName, copyText = value }) => {
          const shownValue = (
            <Text selectable={isSelectable} style={[text, { color }]}>
              {value || MISSING}
            </Text>
          );
          return (
            <View key={label} style={styles.row}>
              <View style={styles.cell}>
                <Text style={[text, styles.label]}>{label}</Text>
              </View>
              <View style={styles.cell}>
                {prefix && <Text style={text}>{prefix}</Text>}
                {copyName && copyText ? (
                  <CopyButton text={copyText} name={copyName}>
                    {shownValue}
                  </CopyButton>
                ) : (
                  shownValue
                )}
              </View>
            </View>
          );
        },
      )}
    </View>
  );
}

const RULE = Color.Stroke.mid.LIGHT;

const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: RULE },
  row: { flexDirection: 'row' },
  cell: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    padding: 8 * scaleFactor,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: RULE,
  },
  text: { flexShrink: 1, color: legacyColors.text },
  label: { fontWeight: 'bold' },
});
