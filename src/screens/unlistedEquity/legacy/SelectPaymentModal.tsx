/*
 * Presents the payment modes in a closable sheet and hands the chosen one to the caller when Pay
 * Now is pressed. The outer component builds the frame and its heading; the inner one holds the
 * choice. The modes and the note come from the remote configuration, the selection from a hook
 * that is given the amount, and the list leaves out modes that don't fit. Paying doesn't close the
 * sheet here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UnlistedPaymentType } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { PaymentLogo } from '../payment/PaymentLogo';
import { PaymentModeList } from '../payment/PaymentModeList';
import { usePaymentMode } from '../payment/paymentModes';

interface Props {
  isVisible: boolean;
  /** In rupees. */
  amount?: number;
  /** The caller closes the sheet, and guards against a second press. */
  createOrder?(choice: { paymentMode: UnlistedPaymentType }): void;
  /**
   * Called with false when the sheet asks to be closed; opening is left to the caller.
   */
  setShowPaymentModal(isVisible: boolean): void;
}

/**
 * Used twice: as the sheet's label and as the visible heading in its header.
 */
const TITLE = 'Select Payment Mode';

/** Offers the payment modes of the remote configuration. `PaymentModeScreen` has replaced it. */
export function SelectPaymentModal({ isVisible, setShowPaymentModal, ...choice }: Props) {
  const { theme } = useTheme();
  // Built here because the sheet takes its header as a prop, apart from the content that unmounts.
  const header = (
    <View style={styles.header}>
      <PaymentLogo width={78} height={30} />
      <View style={[styles.rule, { backgroundColor: Color.Stroke.mid[theme] }]} />
      <Text
        role="heading"
        numberOfLines={1}
        defaultStyle={TextStyles.Compact.Bold.M}
        color="brand.primary"
        style={styles.title}
      >
        {TITLE}
      </Text>
    </View>
  );
  return (
    <ClosableSheet
      isOpen={isVisible}
      label={TITLE}
      header={header}
      onClose={() => setShowPaymentModal(false)}
    >
      <ModeChoice {...choice} />
    </ClosableSheet>
  );
}

/** Unmounts with the sheet's content, so every showing starts with the default mode. */
function ModeChoice({ amount = 0, createOrder }: Pick<Props, 'amount' | 'createOrder'>) {
  const { theme } = useTheme();
  // The configuration may be absent, and its modes too. The fallbacks turn both cases into an
  // empty list.
  const { paymentModes = [], paymentNote } = useRemoteConfig('unlistedEquities') ?? {};
  // The hook needs the amount to preselect a mode that can take it: without any press it is
  // 'netbanking' for 1,00,000 and 'upi' for 99,999. An amount left out counts as 0.
  const [paymentMode, setPaymentMode] = usePaymentMode(amount);
  // Depends on the theme, so it can't sit in the static styles. The scroll area's top line and the
  // note's frame share it.
  const border = { borderColor: Color.Stroke.default[theme] };
  return (
    <>
      <ScrollView style={[styles.scroll, border]} contentContainerStyle={styles.content}>
        <PaymentModeList
          modes={paymentModes}
          amount={amount}
          selected={paymentMode}
          onSelect={setPaymentMode}
        />
        {!!paymentNote && (
          <View style={[styles.note, border]}>
            <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
              {paymentNote}
            </Text>
          </View>
        )}
      </ScrollView>
      <RegularButton
        size="M"
        label="Pay Now"
        onPress={() => createOrder?.({ paymentMode })}
        buttonStyle={styles.button}
      />
    </>
  );
}

/**
 * The rule is as high as the logo, 30, and the title takes the rest of the row, where it is cut to
 * one line.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  rule: { width: 1, height: 30 },
  title: { flex: 1 },
  scroll: { marginTop: Space.S5, borderTopWidth: 1 },
  content: { gap: Space.S7, padding: Space.S7 },
  note: { padding: Space.S6, borderWidth: 1, borderRadius: Radius.L },
  button: { marginHorizontal: Space.S7 },
});
