/*
 * Offers two ways on when an amount is too high for an online application: start again with a
 * lower one, or keep it and apply offline. Each button just calls its callback, so the parent does
 * the resetting, the submitting and the closing of the dialog.
 */
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { fitLineBreaks } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { LimitHeading } from './LimitHeading';

export interface AmountLimitProps {
  /** Starts the bid again. */
  reset(): void;
  /** Goes on with an offline application. */
  action(): void;
}

/**
 * Taken out once for the nested texts, where the limit stands out in a larger semibold style
 * within a regular sentence.
 */
const { Regular, Semibold } = TextStyles.Compact;

export function AmountLimitMode({ reset, action }: AmountLimitProps) {
  // A fragment, so that these blocks become direct children of the dialog's scrolling body and get
  // its gap.
  return (
    <>
      <LimitHeading title="Online application amount exceeded!" />
      <Text defaultStyle={Regular.XS} style={styles.centred}>
        {'Maximum investment amount in online mode is\n'}
        <Text defaultStyle={Semibold.M}>Rs 10 Lakhs per PAN</Text>
      </Text>
      <View style={styles.choice}>
        <Text defaultStyle={Regular.S} color="mid" style={styles.centred}>
          {'Review your investment amount\nto apply online'}
        </Text>
        <RegularButton
          size="M"
          label="Proceed Online"
          onPress={reset}
          buttonStyle={styles.online}
        />
      </View>
      <View style={styles.choice}>
        <Text defaultStyle={Regular.S} color="mid" style={styles.centred}>
          {fitLineBreaks('Continue with current investment amount\nto apply offline')}
        </Text>
        <RegularButton
          size="M"
          label="Proceed Offline"
          onPress={action}
          buttonStyle={styles.offline}
        />
      </View>
    </>
  );
}

/**
 * `choice` keeps a prompt close to its own button, and its top margin adds to the body's gap to
 * set the two choices apart.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  choice: { gap: Space.S5, marginTop: Space.S3 },
  online: { backgroundColor: '#404040' },
  offline: { backgroundColor: legacyColors.secondary },
});
