import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { fitText, isNarrow } from '@/constants/metrics';
import { Shimmer } from '@/platform/views/Shimmer';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space, type ThemedColor } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { TAB_LIST } from './tabList';

export const TabTypes = {
  ButtonTab: 'ButtonTab',
  UnderlineTab: 'UnderlineTab',
  ButtonFilledTab: 'ButtonFilledTab',
} as const;
export const TabSizes = { MD: 'md', LG: 'lg' } as const;

type TabType = keyof typeof TabTypes;
type TabValue = string | number;

interface AppearanceProps {
  type?: TabType;
  size?: (typeof TabSizes)[keyof typeof TabSizes];
  /** Renders a skeleton that can't be pressed. */
  loading?: boolean;
  /** For titles that barely fit a narrow screen: sizes tabs by them, and makes them smaller there. */
  fitTitles?: boolean;
}

interface TabItemProps extends AppearanceProps {
  title?: string;
  isActive?: boolean;
  onPress?(): void;
}

const PADDING = {
  md: { paddingVertical: Space.S5, paddingHorizontal: Space.S6 },
  lg: { paddingVertical: 10, paddingHorizontal: Space.S6 },
} as const;

const ACTIVE: Readonly<Record<TabType, { label: ThemedColor; background?: ThemedColor }>> = {
  ButtonTab: { label: Color.Text['on-primary'].default, background: Color.Fill.brand.primary },
  UnderlineTab: { label: Color.Text.brand.primary },
  ButtonFilledTab: { label: Color.Text.dim, background: Color.Fill.default },
};

const PLACEHOLDER = {
  LIGHT: { base: '#E1E9EE', highlight: '#F2F8FC' },
  DARK: { base: '#2a2a2a', highlight: '#3a3a3a' },
} as const;

export const TabItem = memo(function TabItem({
  title = '',
  type,
  size,
  loading = false,
  fitTitles = false,
  isActive = false,
  onPress,
}: TabItemProps) {
  const { theme } = useTheme();
  const line = type === 'UnderlineTab' && [
    styles.underlined,
    { borderColor: Color.Stroke.default[theme] },
  ];

  if (loading) {
    const colours = PLACEHOLDER[theme];
    return (
      <View style={[styles.tab, PADDING[size ?? 'md'], line]}>
        <View style={[styles.placeholder, { backgroundColor: colours.base }]}>
          <Shimmer colours={colours} duration={1200} />
        </View>
      </View>
    );
  }

  const tabColors = isActive && type ? ACTIVE[type] : { label: Color.Text.dim };
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[
        styles.tab,
        size && PADDING[size],
        fitTitles && styles.fitted,
        line,
        line && isActive && [styles.thick, { borderColor: Color.Stroke.brand.primary[theme] }],
        { backgroundColor: tabColors.background?.[theme] },
        isActive && type === 'ButtonFilledTab' && styles.raised,
      ]}
    >
      <Text
        defaultStyle={
          fitTitles && isNarrow
            ? fitText(TextStyles.Paragraph.Medium.XS)
            : TextStyles.Paragraph.Medium.S
        }
        style={[styles.label, { color: tabColors.label[theme] }]}
      >
        {title}
      </Text>
    </Pressable>
  );
});

interface Props extends AppearanceProps {
  /** Extra properties on a tab are ignored. */
  tabs?: readonly { title?: string; value: TabValue }[];
  /** The active tab's value. Compared as a string, so 5 matches "5". */
  activeTab?: TabValue;
  onTabPress?(value: TabValue): void;
}

/** A controlled tab bar. */
export const Tabs = memo(function Tabs({
  tabs = [],
  type,
  size,
  activeTab = '',
  loading = false,
  fitTitles,
  onTabPress,
}: Props) {
  const { theme } = useTheme();
  return (
    <View
      {...TAB_LIST}
      style={[
        styles.tabs,
        type !== 'UnderlineTab' && styles.spaced,
        type === 'ButtonFilledTab' && [
          styles.track,
          { backgroundColor: Color.Fill.secondary[theme] },
        ],
      ]}
    >
      {tabs.map(({ title, value }, index) => (
        <TabItem
          // biome-ignore lint/suspicious/noArrayIndexKey: tabs are identified by position
          key={index}
          title={title}
          type={type}
          size={size}
          loading={loading}
          fitTitles={fitTitles}
          isActive={String(value) === String(activeTab)}
          onPress={() => onTabPress?.(value)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  spaced: { gap: 8 },
  track: { padding: 4 },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
    borderRadius: Radius.M,
  },
  fitted: { flexBasis: 'auto', paddingHorizontal: 0 },
  underlined: { borderRadius: 0, borderBottomWidth: 1 },
  thick: { borderBottomWidth: 2 },
  raised: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.1)' },
  label: { flexShrink: 1, textAlign: 'center' },
  placeholder: { width: 60, height: 16, borderRadius: 4, overflow: 'hidden' },
});
