import { StyleSheet, View } from 'react-native';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Slider } from '@/components/common/inputs/Slider';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface RowProps {
  label: string;
  text: string;
  info?: string;
}

export function EstimateRow({ label, text, info }: RowProps) {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.label}>
        {label}
      </Text>
      {info && <InfoButton topic={label} text={info} />}
      <View style={styles.box}>
        <Text defaultStyle={TextStyles.Compact.Bold.S} style={styles.value}>
          {text}
        </Text>
      </View>
    </View>
  );
}

interface SliderRowProps extends RowProps {
  minimum: number;
  maximum: number;
  value: number;
  onChange(value: number): void;
}

export function SliderRow({ label, text, info, ...slider }: SliderRowProps) {
  return (
    <View>
      <EstimateRow label={label} text={text} info={info} />
      <Slider label={label} valueText={text} {...slider} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  label: { flexShrink: 1, fontSize: 13 },
  box: {
    minWidth: 64,
    marginLeft: 'auto',
    paddingHorizontal: Space.S5,
    paddingVertical: Space.S4,
    borderRadius: Radius.S,
    backgroundColor: GlobalColors['slate-gray'][50],
  },
  value: { fontSize: 13, textAlign: 'center' },
});
