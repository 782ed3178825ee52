import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { OTPTimerComponent } from './OTPTimerComponent';

interface Props {
  /** True for 30 seconds after each send. */
  isLocked: boolean;
  setIsLocked(isLocked: boolean): void;
  isBusy: boolean;
  onResend(): void;
}

/** The "Resend OTP" link with its countdown. */
export function ResendRow({ isLocked, setIsLocked, isBusy, onResend }: Props) {
  return (
    <View style={styles.row}>
      <Touchable disabled={isLocked || isBusy} onPress={onResend} style={isLocked && styles.locked}>
        {isLocked ? (
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="disabled">
            Resend OTP
          </Text>
        ) : (
          <Text
            defaultStyle={TextStyles.Paragraph.Medium.S}
            color="brand.primary"
            style={styles.link}
          >
            Resend OTP
          </Text>
        )}
      </Touchable>
      {isLocked && <OTPTimerComponent setShowTimer={setIsLocked} />}
      {isBusy && <ActivityIndicator size="small" color="black" />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S3, minHeight: 24 },
  locked: { opacity: 0.5 },
  link: { fontWeight: 'bold' },
});
