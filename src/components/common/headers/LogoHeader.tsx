import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import logo from '@/assets/images/logo-stacked.png';
import { Color, GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface Props {
  title?: string;
  /** Defaults to the primary brand colour. */
  titleColor?: string;
  /** Shown in place of a title, such as a partner's logo. */
  children?: ReactNode;
  /** Called by the close icon, which is hidden without it. */
  onClose?(): void;
  style?: StyleProp<ViewStyle>;
}

/** Our logo, a rule, and what the sheet is about. */
export function LogoHeader({ title, titleColor, children, onClose, style }: Props) {
  return (
    <View style={[styles.header, style]}>
      <Image source={logo} resizeMode="contain" aria-hidden style={styles.logo} />
      <View style={styles.rule} />
      <View style={children ? styles.subject : styles.title}>
        {children ?? (
          <Text
            role="heading"
            numberOfLines={2}
            color="brand.primary"
            defaultStyle={TextStyles.Compact.Bold.M}
            style={titleColor !== undefined && { color: titleColor }}
          >
            {title}
          </Text>
        )}
      </View>
      {onClose && (
        <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
          <Icon name="close" size={25} color={Color.Icon.mid.LIGHT} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: Space.S6 },
  // Takes the free space first, up to its full width: it gets smaller before the title breaks.
  logo: { flexGrow: 1000, width: 48, maxWidth: 78, height: 30 },
  rule: {
    width: 1,
    height: 24,
    marginHorizontal: Space.S6,
    backgroundColor: GlobalColors.strokeLight,
  },
  subject: { flex: 1 },
  title: { flexGrow: 1, flexShrink: 1 },
  close: { padding: 10 },
});
