/*
 * Draws the progress row of a bid: numbered circles with titles, joined by lines and coloured up
 * to the current step. The slot number passed in is looked up in STEPS, and the index found
 * decides the colours, the spoken label and the announcement. The row is a single accessible
 * image, so a screen reader gets the label instead of the separate digits and titles.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  stepNumber: 1 | 3 | 5;
}

/** The connectors take the even slots. */
const STEPS = [
  { slot: 1, title: 'Select Series' },
  { slot: 3, title: 'Enter Details' },
  { slot: 5, title: 'Confirm' },
];

/** Shows how far a bid has got. It can't be pressed. */
export function InvestmentSteps({ stepNumber }: Props) {
  // Slots are odd and indexes run from 0, so slot 3 gives index 1 and the label "Step 2 of 3:
  // Enter Details".
  const current = STEPS.findIndex(({ slot }) => slot === stepNumber);
  const label = `Step ${current + 1} of ${STEPS.length}: ${STEPS[current]?.title}`;
  // The label is announced from the second step on; at index 0 it isn't passed.
  useAnnouncement(current > 0 ? label : '');

  return (
    <View accessible role="img" aria-label={label} style={styles.bar}>
      {STEPS.map(({ title }, index) => {
        // A connector takes the state of the step to its right: at index 1 the first line is
        // coloured and the second stays grey.
        const isReached = index <= current;
        return (
          <Fragment key={title}>
            {index > 0 && <View style={[styles.connector, isReached && styles.reached]} />}
            <View style={styles.step}>
              <View style={[styles.circle, isReached && styles.reached]}>
                <Text
                  defaultStyle={TextStyles.Compact.Semibold['2XS']}
                  color={isReached ? 'static.always-white' : 'default'}
                >
                  {index + 1}
                </Text>
              </View>
              <Text
                defaultStyle={TextStyles.Compact.Medium['2XS']}
                color="dim"
                style={[isReached && styles.reachedTitle, index !== current && styles.smallTitle]}
              >
                {title}
              </Text>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

const CIRCLE = 20;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  step: { flex: 2, alignItems: 'center', gap: Space.S3 },
  connector: {
    flex: 1,
    height: 2,
    marginTop: CIRCLE / 2 - 1,
    backgroundColor: GlobalColors['slate-gray'][200],
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: Radius.ROUND,
    backgroundColor: GlobalColors['slate-gray'][100],
  },
  reached: { backgroundColor: legacyColors.secondary },
  reachedTitle: { color: legacyColors.secondary },
  smallTitle: { fontSize: 9 },
});
