import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { TimelineStep } from './timelineSteps';

const ICON_SIZE = 20;
const { success, error, warning } = Color.Icon.validation;
const ICONS = {
  success: { icon: 'check', stroke: success.LIGHT, label: 'Done' },
  failed: { icon: 'x-close', stroke: error.LIGHT, label: 'Failed' },
  waiting: { icon: 'clock', stroke: warning.LIGHT, label: 'Pending' },
  unknown: { icon: 'clock', stroke: warning.LIGHT, label: 'Status unknown' },
};

export function StatusTimeline({ steps }: { steps: TimelineStep[] }) {
  return (
    <View role="list">
      {steps.map((step, index) => (
        <Step key={step.key} step={step} isLast={index === steps.length - 1} />
      ))}
    </View>
  );
}

function Step({ step, isLast }: { step: TimelineStep; isLast: boolean }) {
  const { label, ...svg } = ICONS[step.state];
  const isCentred = step.state === 'waiting';
  const connector = !isLast && <View style={styles.connector} />;

  // The connector starts under a centred text, and next to the dates of one aligned to the top.
  return (
    <View role="listitem">
      <View style={[styles.row, isCentred && styles.centred]}>
        <View>
          <View accessible role="img" aria-label={label} style={styles.icon}>
            <Svg {...svg} size={ICON_SIZE} />
          </View>
          {!isCentred && connector}
        </View>
        <View style={styles.texts}>
          <Text
            defaultStyle={TextStyles.Compact.Semibold.S}
            color={step.state === 'success' ? 'default' : 'dim'}
          >
            {step.title}
          </Text>
          {step.dates.map((date) => (
            <Text key={date} defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
              {date}
            </Text>
          ))}
        </View>
      </View>
      {isCentred && connector}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.S6 },
  centred: { alignItems: 'center' },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  texts: { flex: 1, gap: Space.S2 },
  connector: {
    width: 2,
    height: 80,
    marginVertical: Space.S2,
    marginLeft: ICON_SIZE / 2 - 1,
    backgroundColor: Color.Stroke.default.LIGHT,
  },
});
