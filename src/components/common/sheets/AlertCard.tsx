import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { Svg } from '../Svg';
import { Layer } from './Layer';

interface Props {
  title?: string;
  message?: string;
  showAlert?: boolean;
  /** Shows a close icon above the card, which calls `dismissCallback`. */
  showCloseButton?: boolean;
  dismissCallback?(): void;
  /** The button's label; the button is hidden when it is empty. */
  primaryAction?: string;
  primaryActionCallback?(): void;
  secondaryAction?: string;
  secondaryActionCallback?(): void;
}

/** A dialog that only its buttons can close: back and taps outside are ignored. */
export const AlertCard = memo(function AlertCard({
  title = '',
  message = '',
  showAlert = false,
  showCloseButton = false,
  dismissCallback,
  primaryAction = '',
  primaryActionCallback,
  secondaryAction = '',
  secondaryActionCallback,
}: Props) {
  const { theme } = useTheme();
  return (
    <Layer isOpen={showAlert} label={title || message} animationType="fade">
      <View style={[styles.overlay, { backgroundColor: Color.Fill.opacity['always-dark'][theme] }]}>
        {showCloseButton && (
          <View style={styles.close}>
            <Svg
              icon="x-close"
              stroke={Color.Icon.static['always-white'][theme]}
              onPress={dismissCallback}
            />
          </View>
        )}
        <View style={[styles.card, { backgroundColor: Color.Fill.default[theme] }]}>
          <View style={styles.texts}>
            <Text defaultStyle={TextStyles.Title.XS}>{title}</Text>
            <Text defaultStyle={TextStyles.Paragraph.Regular.M}>{message}</Text>
          </View>
          <View style={styles.actions}>
            {secondaryAction !== '' && (
              <RegularButton
                size="M"
                style="secondary"
                label={secondaryAction}
                onPress={secondaryActionCallback}
                buttonStyle={styles.action}
              />
            )}
            {primaryAction !== '' && (
              <RegularButton
                size="M"
                label={primaryAction}
                onPress={primaryActionCallback}
                buttonStyle={styles.action}
              />
            )}
          </View>
        </View>
      </View>
    </Layer>
  );
});

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: Space.S7,
  },
  close: { width: '100%', maxWidth: 480, alignItems: 'flex-end' },
  card: {
    width: '100%',
    maxWidth: 480,
    alignItems: 'center',
    gap: Space.S8,
    padding: Space.S9,
    borderRadius: Radius['2XL'],
  },
  texts: { gap: Space.S6 },
  actions: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  action: { flex: 1, paddingHorizontal: 0 }, // phones wrap a label that is too wide
});
