import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { ProfileIcon } from '@/components/common/ProfileIcon';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { scaleFactor } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { MoreMenuEntry } from './moreMenu';

interface Props extends Pick<MoreMenuEntry, 'label' | 'label1' | 'icon'> {
  /** The first row, showing the user's avatar and name. */
  isProfile?: boolean;
  hasDivider?: boolean;
  isBusy?: boolean;
  /** Omit for a read-only row. */
  onPress?(): void;
}

const BADGE_SIZE = 40;

export function MenuRow({
  label,
  label1 = '',
  icon,
  isProfile = false,
  hasDivider = false,
  isBusy = false,
  onPress,
}: Props) {
  const { theme } = useTheme();
  const badge = isProfile ? Color.Fill.inverse.default : Color.Fill.default;
  const tint = isProfile && { backgroundColor: Color.Fill.brand['primary-light'][theme] };

  const content = (
    <>
      <View style={[styles.badge, { backgroundColor: badge[theme] }]}>
        {isProfile ? (
          <ProfileIcon
            name={label1 && label}
            size={(BADGE_SIZE - 4) / scaleFactor}
            fontSize={14 / scaleFactor}
          />
        ) : (
          <Icon name={icon} size={20} color={Color.Icon.mid[theme]} />
        )}
      </View>
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Paragraph.Medium.S}>{label}</Text>
        {label1 !== '' && (
          <Text defaultStyle={TextStyles.Compact.Regular.XS} numberOfLines={2} color="mid">
            {label1}
          </Text>
        )}
      </View>
      {isBusy ? (
        <ActivityIndicator size="small" color={Color.Icon.dim[theme]} aria-label="Loading" />
      ) : (
        <Icon name="chevron-right" size={24} color={Color.Icon.dim[theme]} />
      )}
    </>
  );
  return (
    <>
      {onPress ? (
        <Touchable disabled={isBusy} onPress={onPress} style={[styles.row, tint]}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {hasDivider && (
        <View style={styles.divider}>
          <DashLine dashWidth={3} dashGap={3} strokeColor={GlobalColors.strokeLight} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S7,
  },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
  },
  texts: { flex: 1, gap: Space.S2 },
  divider: { flexDirection: 'row' },
});
