/*
 * Shows an order's figures in a closable sheet and, below them, a checkbox for the terms and a
 * Confirm button. Closing the sheet and confirming both end in setIsVisible(false), so the
 * caller's state decides whether it is open. The order props go straight to the figures, while
 * acceptance and the terms layer are local state of the confirmation part. The terms open and
 * close without touching the sheet.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { ThemedButton } from '@/components/common/buttons/ThemedButton';
import { Icon } from '@/components/common/Icon';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { TermsPage } from '@/components/common/sheets/TermsPage';
import { Touchable } from '@/components/common/Touchable';
import { LinkText } from '@/components/common/text/LinkText';
import { Animation } from '@/platform/views/Animation';
import { ORDER_OVERVIEW_ANIMATION } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';

/**
 * Each field is optional because the sheet can be shown without order data; the rows then fall
 * back to a placeholder or an empty name.
 */
interface Order {
  assetDetails?: UnlistedEquityAsset;
  orderDetails?: { units?: number; userAmount?: number };
  dematNumber?: string;
}

interface Props extends Order {
  isVisible: boolean;
  setIsVisible(isVisible: boolean): void;
}

/**
 * Serves both as the sheet's label and as the heading above the figures.
 */
const TITLE = 'Investment Overview';

/**
 * The rest pattern gathers what belongs to the order, so a field added to Order reaches the
 * figures without a change here.
 */
export function InvestmentOverviewModal({ isVisible, setIsVisible, ...order }: Props) {
  const close = () => setIsVisible(false);
  return (
    <ClosableSheet isOpen={isVisible} label={TITLE} onClose={close}>
      <ScrollView contentContainerStyle={styles.content}>
        <Animation source={ORDER_OVERVIEW_ANIMATION} loop={false} style={styles.animation} />
        <Overview {...order} />
        <Confirmation onConfirm={close} />
      </ScrollView>
    </ClosableSheet>
  );
}

/**
 * Zero counts as missing, just like undefined, so dashes appear and not a sum of zero; 500 reads
 * "₹ 500". The price per unit relies on this: with 0 units its && chain stops at 0 before
 * dividing, and the 0 becomes dashes.
 */
const rupees = (amount?: number) => (amount ? formatRupees(amount, { space: true }) : MISSING);

function Overview({ assetDetails, orderDetails, dematNumber }: Order) {
  // The empty object lets a missing order take the same path as one without units or amount. Units
  // then use ?? and not ||, so that a count of 0 is still shown as 0.
  const { units, userAmount } = orderDetails ?? {};
  return (
    <View style={styles.box}>
      <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.L} style={styles.title}>
        {TITLE}
      </Text>
      <Row label="Opportunity Name" value={assetDetails?.company?.displayName ?? ''} />
      <Row label="Units" value={units ?? MISSING} />
      <Row label="Price per Unit" value={rupees(units && userAmount && userAmount / units)} />
      <Row label="Demat Number" value={dematNumber || MISSING} valueStyle={styles.demat} />
      <Row label="Total Payable Amount" value={rupees(userAmount)} labelStyle={styles.total} />
    </View>
  );
}

/**
 * The two styles are separate so that a row can stress one side alone: the total thickens its
 * label, the demat number colours its value.
 */
interface RowProps {
  label: string;
  value: string | number;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/**
 * The value takes the width the label leaves and aligns to the right. The caller's style comes
 * last and so wins over the shared one.
 */
function Row({ label, value, labelStyle, valueStyle }: RowProps) {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} style={labelStyle}>
        {label}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={[styles.value, valueStyle]}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The button gets onConfirm whether or not the terms are accepted; it is the 'disabled' variant
 * that keeps a press from confirming. Keep the two in step if the variants change.
 */
function Confirmation({ onConfirm }: { onConfirm(): void }) {
  // Starts accepted, so a reader who leaves the checkbox alone can confirm at once.
  const [isAccepted, setIsAccepted] = useState(true);
  const [isReadingTerms, setIsReadingTerms] = useState(false);
  // Shared by the sentence and the link inside it, so that both are set in the same size.
  const small = TextStyles.Paragraph.Regular['2XS'];

  // The 20-point icon with a hitSlop of 12 on each side can be pressed over 44 points, without
  // taking more room in the row.
  return (
    <View>
      <View style={styles.terms}>
        <Touchable
          role="checkbox"
          aria-checked={isAccepted}
          aria-label="I accept the terms"
          hitSlop={12}
          onPress={() => setIsAccepted(!isAccepted)}
        >
          <Icon
            name={isAccepted ? 'checkbox-outline' : 'checkbox-blank-outline'}
            size={20}
            color={legacyColors.secondary}
          />
        </Touchable>
        <Text defaultStyle={small}>
          I accept to{' '}
          <LinkText defaultStyle={small} onPress={() => setIsReadingTerms(true)}>
            Terms, Conditions, and Disclaimer
          </LinkText>
        </Text>
      </View>
      <ThemedButton
        variant={isAccepted ? 'primary' : 'disabled'}
        buttonLabel="Confirm"
        buttonWidth="100%"
        onPress={onConfirm}
      />
      <TermsPage isOpen={isReadingTerms} onClose={() => setIsReadingTerms(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Space.S7 },
  animation: { alignSelf: 'center', width: 250, height: 250, marginBottom: Space.S6 },
  box: {
    gap: Space.S6,
    paddingBottom: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.M,
    borderColor: Color.Stroke.default.LIGHT,
  },
  title: { padding: Space.S6, borderBottomWidth: 1, borderColor: Color.Stroke.default.LIGHT },
  row: { flexDirection: 'row', gap: Space.S6, paddingHorizontal: Space.S6 },
  value: { flex: 1, textAlign: 'right' },
  demat: { color: legacyColors.secondary },
  total: { fontWeight: '600' },
  terms: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, paddingVertical: Space.S6 },
});
