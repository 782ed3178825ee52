import { StyleSheet, View } from 'react-native';
import { scaleFactor } from '@/constants/metrics';
import { COLLECTION_ACCOUNT } from '@/settings/company';
import { Colors } from '@/theme/appStyles';
import { Color } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { MISSING } from '@/utils/figures';

interface Props {
  accountNumber?: string;
  ifsc?: string;
}

/** The account to send the money to. Every value can be selected and copied. */
export function BeneficiaryTable({ accountNumber, ifsc }: Props) {
  return (
    <View style={styles.table}>
      <Row label="Beneficiary Account Number" prefix="Current- " value={accountNumber} />
      <Row label="Beneficiary Name" value={COLLECTION_ACCOUNT.beneficiaryName} />
      <Row label="IFSC" value={ifsc} color={Colors.primary} />
      <Row label="Branch Details" value={COLLECTION_ACCOUNT.branch} />
      <Row label="Bank Name" value={COLLECTION_ACCOUNT.bankName} />
    </View>
  );
}

interface RowProps {
  label: string;
  /** Apart from the value, since iOS copies a selectable text only as a whole. */
  prefix?: string;
  value?: string;
  color?: string;
}

function Row({ label, prefix, value, color = Colors.text }: RowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.cell}>
        <Text style={[styles.text, styles.label]}>{label}</Text>
      </View>
      <View style={styles.cell}>
        {prefix && <Text style={styles.text}>{prefix}</Text>}
        <Text selectable style={[styles.text, { color }]}>
          {value || MISSING}
        </Text>
      </View>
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
  // Not scaled down on small phones: a misread digit sends the money elsewhere.
  text: { flexShrink: 1, fontSize: 10 * Math.max(scaleFactor, 1), color: Colors.text },
  label: { fontWeight: 'bold' },
});
