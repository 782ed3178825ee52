import { StyleSheet, View } from 'react-native';
import { Svg, type SvgProps } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  icon: string;
  iconColors: SvgProps;
  background: string;
  label: string;
  isDim?: boolean;
  disabled?: boolean;
  onPress(): void;
}

/** A way to send an invitation: an icon in a circle, over its name. */
export const ChannelButton = ({
  icon,
  iconColors,
  background,
  label,
  isDim = false,
  disabled,
  onPress,
}: Props) => (
  <Touchable disabled={disabled} onPress={onPress} style={styles.channel}>
    <View style={[styles.circle, { backgroundColor: background }]}>
      <Svg icon={icon} {...iconColors} />
    </View>
    <Text
      aria-live="polite"
      defaultStyle={TextStyles.Paragraph.Semibold.XS}
      color={isDim ? 'dim' : 'default'}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  channel: { alignItems: 'center', gap: Space.S3, minWidth: 72 },
  circle: { padding: Space.S6, borderRadius: Radius.ROUND },
});
