import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { TAB_LIST } from './tabList';

interface Props<Title extends string> {
  /** The accessible name of the whole row. */
  'aria-label': string;
  titles: readonly Title[];
  activeTitle: NoInfer<Title>;
  onSelect(title: NoInfer<Title>): void;
}

/** Tabs with short titles, such as the periods of a chart. */
export function PillTabs<Title extends string>({
  titles,
  activeTitle,
  onSelect,
  'aria-label': label,
}: Props<Title>) {
  const { theme } = useTheme();
  return (
    <View {...TAB_LIST} aria-label={label} style={styles.pills}>
      {titles.map((title) => {
        const isActive = title === activeTitle;
        const fill = isActive ? Color.Fill.brand['primary-light'] : Color.Fill.default;
        const border = isActive ? Color.Stroke.brand.dim : Color.Stroke.default;
        return (
          <Pressable
            key={title}
            role="tab"
            aria-selected={isActive}
            hitSlop={Space.S5}
            onPress={() => onSelect(title)}
            style={[styles.pill, { backgroundColor: fill[theme], borderColor: border[theme] }]}
          >
            <Text defaultStyle={TextStyles.Compact.Medium.S} color={isActive ? 'default' : 'mid'}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: Space.S8 },
  pill: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: Space.S4,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
