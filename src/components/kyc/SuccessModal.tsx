/*
 * Plays a success animation once above a message, inside the KYC bottom sheet. `KYCModalContainer`
 * runs the timer and calls `requestClose` when it ends; the parent then has to turn `modalVisible`
 * off.
 */
import { StyleSheet, View } from 'react-native';
import { scaleHeight } from '@/constants/metrics';
import { Animation } from '@/platform/views/Animation';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { KYCModalContainer } from './KYCModalContainer';

interface Props {
  modalVisible: boolean;
  requestClose(): void;
  /**
   * Both the sheet's accessible name and the visible message, which has the status role so that
   * screen readers can announce it.
   */
  text: string;
  /**
   * In milliseconds. When left out, undefined is passed on and the container's default of 4500
   * applies.
   */
  duration?: number;
  /**
   * If false, the timer never starts, and the parent has to hide the sheet by itself.
   */
  autoClose?: boolean;
}

export function SuccessModal({ modalVisible, requestClose, text, duration, autoClose }: Props) {
  return (
    <KYCModalContainer
      isVisible={modalVisible}
      label={text}
      handleModalClose={requestClose}
      duration={duration}
      autoClose={autoClose}
    >
      <View style={styles.column}>
        <Animation
          source={`${ASSET_HOST}app/images/animations/success-v2.json`}
          loop={false}
          style={styles.animation}
        />
        <Text role="status" defaultStyle={TextStyles.Paragraph.Medium.M} style={styles.text}>
          {text}
        </Text>
      </View>
    </KYCModalContainer>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Space.S7, padding: Space.S7 },
  animation: { width: scaleHeight(65), height: scaleHeight(65) },
  text: { textAlign: 'center', color: GlobalColors['slate-gray'][500] },
});
