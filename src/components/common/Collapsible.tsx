import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { animateNextLayout } from '@/platform/views/animateNextLayout';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from './Icon';
import { SkeletonLoader } from './loading/SkeletonLoader';
import { Touchable } from './Touchable';

interface Props {
  /** A heading, or a function that renders what stands beside the chevron. */
  title: string | ((isOpen: boolean) => ReactNode);
  /** Shows a skeleton instead. An open block is still open afterwards. */
  loading?: boolean;
  /** Not applied to the skeleton. */
  style?: StyleProp<ViewStyle>;
  /** Mounted only while the block is open. */
  children: ReactNode;
}

/** A block that starts closed, and opens and closes by its title row. */
export function Collapsible({ title, loading = false, style, children }: Props) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const block = useRef<View>(null);

  function toggle() {
    animateNextLayout(block.current);
    setIsOpen(!isOpen);
  }

  if (loading) {
    return (
      <SkeletonLoader
        height={isOpen ? 300 : 30}
        borderRadius={Radius.M}
        marginVertical={Space.S6}
      />
    );
  }
  return (
    <View ref={block} style={style}>
      <Touchable aria-expanded={isOpen} pressedOpacity={0.6} onPress={toggle} style={styles.header}>
        <View style={styles.title}>
          {typeof title === 'string' ? (
            <Text defaultStyle={TextStyles.Title['3XS']}>{title}</Text>
          ) : (
            title(isOpen)
          )}
        </View>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={24}
          color={Color.Icon.mid[theme]}
        />
      </Touchable>
      {isOpen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, paddingVertical: Space.S7 },
  title: { flex: 1 },
  body: { gap: Space.S7, paddingBottom: Space.S7 },
});
