/*
 * Lays out an order's summary as a framed page: a header, a scrolling part with the optional steps
 * and the table, and a footer with the total, the terms and the confirm button. The parent owns
 * the acceptance and hears of each tap on the checkbox through setIsAccepted; the page itself
 * keeps only whether the terms are being read. The terms page opens from the link beside the
 * checkbox, in the same layer as the summary, and closing it leaves the acceptance as it was.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LogoHeader } from '@/components/common/headers/LogoHeader';
import { Picture } from '@/components/common/Picture';
import { Checkbox } from '@/components/common/selection/Checkbox';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { type SheetAction, SheetActionButton } from '@/components/common/sheets/SheetActionButton';
import { TermsPage } from '@/components/common/sheets/TermsPage';
import { LinkText } from '@/components/common/text/LinkText';
import { useStatePerShowing } from '@/hooks/useShowing';
import { legacyColors } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { type OverviewRow, OverviewTable } from './OverviewTable';

interface Props {
  isOpen: boolean;
  /**
   * An empty string counts as no logo: `!!` turns it into false, so it never reaches the header as
   * a bare text child.
   */
  logoUrl?: string;
  /** Shown between the header and the title. */
  steps?: ReactNode;
  /**
   * Names must differ within the list, because the table uses them as React keys.
   */
  rows: OverviewRow[];
  /**
   * Formatted by the parent and shown as it is.
   */
  payable: string;
  isAccepted: boolean;
  setIsAccepted(isAccepted: boolean): void;
  termsUserAgent?: string;
  /**
   * False keeps the button disabled even when the terms are accepted: `!true || !false` is true.
   */
  isTxnAllowed: boolean;
  /** Shown under the button. */
  note?: ReactNode;
  onConfirm: SheetAction;
  onClose(): void;
}

const TITLE = 'Investment Overview';

/** A full-screen summary of an order, which can be confirmed while the terms are accepted. */
export function OverviewPage({
  isOpen,
  logoUrl,
  steps,
  rows,
  payable,
  isAccepted,
  setIsAccepted,
  termsUserAgent,
  isTxnAllowed,
  note,
  onConfirm,
  onClose,
}: Props) {
  const { theme } = useTheme();
  // Bound to isOpen and starting from false, so that a new showing begins with the summary and not
  // in the terms. TermsPage checks isOpen as well, and so can't stay up when the overview closes
  // while the user is still reading.
  const [isReadingTerms, setIsReadingTerms] = useStatePerShowing(isOpen, false);
  // Depends on the theme, so it can't be part of the static styles. It sets the colour only; the
  // widths come from the styles of the frame, header and footer.
  const border = { borderColor: Color.Stroke.default[theme] };

  // The layer's back action and the header's close button both end in onClose. `accessible` on the
  // total's row makes a screen reader read the label and the amount as one element.
  return (
    <PageLayer isOpen={isOpen} label={TITLE} onBack={onClose}>
      <View style={[styles.frame, border, { backgroundColor: Color.Fill.default[theme] }]}>
        <LogoHeader onClose={onClose} style={[styles.header, border]}>
          {!!logoUrl && <Picture uri={logoUrl} style={styles.logo} />}
        </LogoHeader>
        <ScrollView contentContainerStyle={styles.content}>
          {steps}
          <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.blue}>
            {TITLE}
          </Text>
          <OverviewTable rows={rows} />
        </ScrollView>
        <View style={[styles.footer, border]}>
          <View accessible style={styles.payable}>
            <Text defaultStyle={TextStyles.Compact.Bold.S}>Total Payable Amount</Text>
            <Text defaultStyle={TextStyles.Title['2XS']}>{payable}</Text>
          </View>
          <View style={styles.terms}>
            <Checkbox
              status={isAccepted ? 'active' : 'inactive'}
              aria-label="I accept the terms"
              onPress={() => setIsAccepted(!isAccepted)}
            />
            <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.termsText}>
              I accept to{' '}
              <LinkText
                defaultStyle={TextStyles.Paragraph.Bold.S}
                style={styles.blue}
                onPress={() => setIsReadingTerms(true)}
              >
                Terms, Conditions, and Disclaimer
              </LinkText>
            </Text>
          </View>
          <SheetActionButton
            isOpen={isOpen}
            label="Confirm"
            disabled={!isAccepted || !isTxnAllowed}
            action={onConfirm}
          />
          {note}
        </View>
      </View>
      <TermsPage
        isOpen={isOpen && isReadingTerms}
        userAgent={termsUserAgent}
        onClose={() => setIsReadingTerms(false)}
      />
    </PageLayer>
  );
}

/**
 * The hidden overflow clips the header and footer to the frame's rounded corners. A payable amount
 * too long for its row wraps below the label, and termsText takes the width left by the checkbox
 * so that its sentence wraps beside it.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, margin: Space.S4, borderWidth: 1, borderRadius: Radius.L, overflow: 'hidden' },
  header: { paddingVertical: Space.S4, borderBottomWidth: 1 },
  logo: { width: 56, height: 36 },
  content: { gap: Space.S7, paddingVertical: Space.S7, paddingHorizontal: Space.S6 },
  // Doesn't scroll: on any phone, users see what they are about to pay, and the button.
  footer: {
    gap: Space.S6,
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S6,
    borderTopWidth: 1,
  },
  payable: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: Space.S6,
  },
  blue: { color: legacyColors.secondary },
  terms: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  termsText: { flex: 1 },
});
