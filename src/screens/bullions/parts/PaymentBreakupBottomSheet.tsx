import { ScrollView, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Sheet } from '@/components/common/sheets/Sheet';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { QuoteLock } from '../orders/quoteLock';
import { type BreakupRow, PriceBreakUpTable } from './PriceBreakUpTable';
import { PriceLock } from './PriceLock';

export interface BreakupHeader {
  title?: string;
  /** Above the title. */
  subTitle1?: string;
  /** Below the title. */
  subTitle2?: string;
  sideImageUrl?: string;
  /** Shows an icon that leads back to the form, in place of the image. */
  isEditable?: boolean;
}

interface Props {
  showPriceBreakup: boolean;
  header: BreakupHeader;
  tables: readonly (readonly BreakupRow[])[];
  /** Shows the locked price and its countdown. */
  quoteLock?: QuoteLock;
  mode?: string;
  preActionButtonNote?: string;
  actionButtonName: string;
  actionEventName?: string;
  actionEventData?: Record<string, unknown>;
  actionCallback(): void;
  isDisabled?: boolean;
  /** Its content is being replaced. */
  isLoading?: boolean;
  /** It has been confirmed: closing it would not take that back. */
  isConfirming: boolean;
  /** Called when the user closes the sheet. It must stop the countdown of the locked price. */
  hidePriceBreakup(): void;
}

const SLIDE_MS = 400;

/** Asks the user to confirm a purchase, a sale or a SIP. */
export function PaymentBreakupBottomSheet({
  showPriceBreakup,
  header,
  tables,
  quoteLock,
  mode,
  preActionButtonNote = '',
  actionButtonName,
  actionEventName,
  actionEventData,
  actionCallback,
  isConfirming,
  isDisabled = false,
  isLoading = false,
  hidePriceBreakup,
}: Props) {
  const { theme } = useTheme();
  const close = () => isConfirming || hidePriceBreakup();

  return (
    <Sheet
      isOpen={showPriceBreakup}
      label={[header.subTitle1, header.title].filter(Boolean).join(' ') || actionButtonName}
      duration={SLIDE_MS}
      onPressOutside={close}
      style={[styles.sheet, { backgroundColor: Color.Canvas.alternate[theme] }]}
    >
      <SheetHeader header={header} onEdit={close} />
      {quoteLock && <PriceLock quoteLock={quoteLock} mode={mode} />}
      <ScrollView style={styles.tables}>
        <PriceBreakUpTable
          tables={tables}
          showSeparator={preActionButtonNote !== ''}
          onEdit={close}
        />
      </ScrollView>
      <View style={styles.footer}>
        {preActionButtonNote !== '' && (
          <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.note}>
            {preActionButtonNote}
          </Text>
        )}
        <RegularButton
          size="M"
          label={actionButtonName}
          disabled={isDisabled || isLoading || isConfirming}
          showActivityIndicator={isLoading || isConfirming}
          eventName={actionEventName}
          eventData={actionEventData}
          onPress={actionCallback}
        />
      </View>
    </Sheet>
  );
}

function SheetHeader({ header, onEdit }: { header: BreakupHeader; onEdit(): void }) {
  const { theme } = useTheme();
  const { title, subTitle1, subTitle2, sideImageUrl, isEditable } = header;
  return (
    <View style={styles.header}>
      <View style={styles.titles}>
        {subTitle1 && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
            {subTitle1}
          </Text>
        )}
        {title && <Text defaultStyle={TextStyles.Title.XS}>{title}</Text>}
        {subTitle2 && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
            {subTitle2}
          </Text>
        )}
      </View>
      {isEditable ? (
        <Svg
          icon="edit-02"
          size={16}
          stroke={Color.Icon.mid[theme]}
          aria-label="Edit"
          onPress={onEdit}
        />
      ) : (
        <Picture uri={sideImageUrl} style={styles.image} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '90%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S7,
    padding: Space.S7,
    borderTopLeftRadius: Radius['2XL'],
    borderTopRightRadius: Radius['2XL'],
    backgroundColor: GlobalColors['muted-ochre'][50],
  },
  titles: { flexShrink: 1, gap: Space.S2 },
  image: { width: 65, height: 65 },
  tables: { flexGrow: 0, flexShrink: 1 },
  footer: { gap: Space.S6, paddingHorizontal: Space.S7, paddingBottom: Space.S7 },
  note: { textAlign: 'center' },
});
