/*
 * Draws one order for the share and deposit cards: a small line with icon, date and type, then
 * name, note and amount, and below them the caller's status elements. The parts of the small line
 * are optional, and the dot between date and type appears when both are there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { startCase } from '@/utils/text';
import type { StatusLook } from './transactionRules';

const { success, warning, error } = Color.Icon.validation;
/**
 * Maps each icon of StatusLook to a colour per theme. A new icon there needs an entry here, or the
 * lookup in the row has no colour to read.
 */
const ICON_COLORS = { check: success, clock: warning, 'x-close': error };

interface Props {
  /**
   * May be undefined, as for a deposit with an unknown status; the row then starts with the date.
   */
  icon: StatusLook['icon'];
  /**
   * An ISO timestamp, shown in the form "9 Mar 2026, 06:00 PM".
   */
  createdAt?: string;
  type?: string;
  /**
   * A missing or empty name is replaced by the MISSING text.
   */
  name?: string;
  /** Below the name. */
  note?: string;
  amount?: number;
  /** The status. */
  children: ReactNode;
}

/** An order in one of the cards with the latest ones. */
export function TransactionRow({ icon, createdAt, type, name, note, amount, children }: Props) {
  const { theme } = useTheme();
  const dim = Color.Icon.dim[theme];
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        {icon && <Svg icon={icon} size={12} stroke={ICON_COLORS[icon][theme]} />}
        <Text defaultStyle={TextStyles.Eyebrow.XS} color="dim">
          {createdAt && formatDate(createdAt, 'ISO', 'D MMM YYYY, hh:mm A')}
        </Text>
        {createdAt && type && <Svg icon="ellipse" size={5} fill={dim} stroke={dim} />}
        {type && (
          <Text defaultStyle={TextStyles.Eyebrow.XS} color="dim">
            {startCase(type)}
          </Text>
        )}
      </View>
      <View style={styles.order}>
        <View style={styles.texts}>
          <Text numberOfLines={2} defaultStyle={TextStyles.Paragraph.Medium.M}>
            {name || MISSING}
          </Text>
          {note && (
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
              {note}
            </Text>
          )}
        </View>
        <Text defaultStyle={TextStyles.Paragraph.Semibold.M}>{formatRupees(amount)}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * The texts take up the free width, which pushes the amount to the right edge and lets a long name
 * wrap to its two lines.
 */
const styles = StyleSheet.create({
  row: { gap: Space.S5 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.S4 },
  order: { flexDirection: 'row', gap: Space.S6 },
  texts: { flex: 1, gap: Space.S2 },
});
