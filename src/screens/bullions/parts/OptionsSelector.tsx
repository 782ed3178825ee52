import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { type EntryMode, type QuickOption, quickOptions } from './quickOptions';

interface Props {
  /** The lowest amount that the field accepts. */
  min?: number;
  mode: EntryMode;
  /** The options add to the amount, instead of replacing it. */
  edit?: boolean;
  isLocked?: boolean;
  /** Presses are ignored until the product's name is known. */
  eventData: { productName: string } & Record<string, unknown>;
  onSelect(option: QuickOption): void;
}

/** A row of amounts and weights that fill a field with one tap. */
export function OptionsSelector({
  min = 10,
  mode,
  edit = false,
  isLocked = false,
  eventData,
  onSelect,
}: Props) {
  const { theme } = useTheme();

  function select(option: QuickOption) {
    const { productName } = eventData;
    if (productName === '') return;
    const { unit, value } = option;
    AnalyticsService.logEvent({
      eventName: `${productName}_${mode === 'one-time' ? 'Onetime' : 'Sip'}_quickamount`,
      eventData: { ...eventData, unit, value },
    });
    onSelect(option);
  }

  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {quickOptions(mode, min).map((option) => (
        <Touchable
          key={option.label}
          disabled={isLocked}
          onPress={() => select(option)}
          style={[styles.chip, { borderColor: Color.Stroke.mid[theme] }]}
        >
          <Text defaultStyle={TextStyles.Compact.Medium.S}>
            {edit ? `+ ${option.label}` : option.label}
          </Text>
          {option.isPopular && !edit && (
            <View style={[styles.tag, { backgroundColor: Color.Fill.inverse.default[theme] }]}>
              <Text numberOfLines={1} color="inverse.default" style={styles.tagText}>
                POPULAR
              </Text>
            </View>
          )}
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Up to the edges of the screen, where a chip that is cut off invites to scroll.
  row: { marginHorizontal: -Space.S7 },
  chips: { flexGrow: 1, gap: Space.S5, paddingHorizontal: Space.S7, paddingBottom: 10 },
  chip: {
    flexGrow: 1,
    minWidth: 60,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.S5,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  tag: {
    position: 'absolute',
    bottom: -10,
    maxWidth: 50,
    paddingHorizontal: Space.S3,
    borderRadius: Radius.XS,
  },
  tagText: { fontSize: 7, lineHeight: 14, fontWeight: '500' },
});
