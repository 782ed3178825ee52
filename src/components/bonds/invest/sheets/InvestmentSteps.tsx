import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { legacyColors } from '@/theme/palette';
import { Color, FontWeight, GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';

const STEPS = [
  { slot: 1, icon: 'clipboard-check-outline', title: 'Confirm your\ntransaction details' },
  { slot: 3, icon: 'file-sign', title: 'Review & sign\nyour agreement' },
  { slot: 5, icon: 'bank-outline', title: 'Transfer\nfunds' },
] as const;

const ICON_SIZE = 20;

interface Props {
  /** 1, 3 or 5: the lines between the steps count too. */
  stepNumber: number;
}

/** Shows which of the three stages of a purchase the user is in. */
export function InvestmentSteps({ stepNumber }: Props) {
  return (
    <View style={styles.strip}>
      {STEPS.map(({ slot, icon, title }) => (
        <Fragment key={slot}>
          {slot > 1 && <View style={[styles.line, slot <= stepNumber && styles.passedLine]} />}
          <View style={styles.step}>
            <Icon name={icon} size={ICON_SIZE} color={Color.Icon.mid.LIGHT} />
            <Text
              style={[
                styles.title,
                slot <= stepNumber && styles.reachedTitle,
                slot === stepNumber && styles.currentTitle,
              ]}
            >
              {title}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingVertical: Space.S5, paddingHorizontal: Space.S7 },
  step: { flex: 2, alignItems: 'center', gap: Space.S3 },
  line: {
    flex: 1,
    height: 1,
    marginTop: ICON_SIZE / 2,
    backgroundColor: GlobalColors['slate-gray'][200],
  },
  passedLine: { backgroundColor: legacyColors.secondary },
  title: {
    alignSelf: 'stretch',
    // Reaches under the lines, so that it keeps to two rows on narrow phones.
    marginHorizontal: -Space.S7,
    fontSize: 9,
    lineHeight: 13,
    textAlign: 'center',
    color: GlobalColors['slate-gray'][400],
  },
  reachedTitle: { color: legacyColors.secondary },
  currentTitle: { fontSize: 10, fontWeight: FontWeight.Semibold },
});
