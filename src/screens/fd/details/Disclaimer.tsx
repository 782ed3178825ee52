/*
 * Shows a fixed legal notice as one small paragraph under a heading; apart from the company's
 * legal name, nothing in it varies.
 */
import { StyleSheet, View } from 'react-native';
import { LEGAL_NAME } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Each entry is a complete sentence with its own full stop, as they are joined with a single space
 * and nothing else. They are read in this order.
 */
const SENTENCES = [
  'Fixed Deposits are offered by Banks/NBFCs and are regulated by the Reserve Bank of India.',
  `${LEGAL_NAME}, under the brand name of Parvel Money, is acting in the capacity of Sub Agent/Referral Partner for distribution of Fixed Deposits of Banks and NBFCs.`,
  'The funds transferred by the customer for the Fixed Deposits are directly credited to the regulated entity offering the Fixed Deposit product.',
  'Fixed Deposits are offered to Resident Indians above the age of 18 who have a PAN & an Aadhaar.',
  'Interest rates are subject to change.',
  '*T&C apply.',
];

export function Disclaimer() {
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.S}>
        Disclaimer
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
        {SENTENCES.join(' ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Space.S5 } });
