import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  label: string;
  value?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  showScrollIndicator?: boolean;
  isRequired?: boolean;
}

const VALUE_TEXT = TextStyles.Paragraph.Medium.M;

/** A read-only field. A value that is too long for its line scrolls sideways. */
export function LabeledText({
  label,
  value,
  containerStyle,
  labelStyle,
  valueStyle,
  showScrollIndicator = false,
  isRequired = false,
}: Props) {
  const labelProps = { defaultStyle: TextStyles.Paragraph.Regular.S, color: 'dim' } as const;
  return (
    <View style={[styles.field, containerStyle]}>
      <View style={styles.labelRow}>
        <Text {...labelProps} numberOfLines={1} style={[styles.label, labelStyle]}>
          {label}
        </Text>
        {isRequired && <Text {...labelProps}>*</Text>}
      </View>
      <ScrollView
        horizontal
        scrollsToTop={false}
        bounces={false}
        showsHorizontalScrollIndicator={showScrollIndicator}
      >
        <Text defaultStyle={VALUE_TEXT} numberOfLines={1} style={[styles.value, valueStyle]}>
          {value}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', gap: Space.S2 },
  labelRow: { flexDirection: 'row', gap: Space.S2 },
  label: { flexShrink: 1 },
  value: { minHeight: VALUE_TEXT.lineHeight },
});
