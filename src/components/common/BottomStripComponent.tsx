import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { storage } from '@/platform/storage';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { logError } from '@/utils/logError';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

interface Props {
  message: string;
  buttonText?: string;
  buttonAction?(): void;
}

const STORAGE_KEY = 'show-bottom-strip';
const CLOSED_VALUES: readonly unknown[] = [false, 0, '', '0'];
const GRADIENT = [legacyColors.secondary, '#6B3FA0'] as const;

async function shouldShow(): Promise<boolean> {
  try {
    return !CLOSED_VALUES.includes(JSON.parse((await storage.getItem(STORAGE_KEY)) ?? 'null'));
  } catch (error) {
    logError(`Stored value "${STORAGE_KEY}" is not JSON:`, error);
    return false;
  }
}

/** A message at a screen's bottom edge. Closing one hides all later strips, until a sign-out. */
export function BottomStripComponent({ message, buttonText, buttonAction }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    shouldShow().then(setIsVisible);
  }, []);
  if (!isVisible) return null;

  const close = () => {
    setIsVisible(false);
    storage
      .setItem(STORAGE_KEY, 'false')
      .catch((error) => logError(`"${STORAGE_KEY}" can't be stored:`, error));
  };

  return (
    <LinearGradient colors={GRADIENT} start={[0, 0]} end={[1, 0]} style={styles.strip}>
      <View style={styles.content}>
        <Text defaultStyle={TextStyles.Compact.Semibold.XS} style={styles.message}>
          {message}
        </Text>
        {!!buttonText && (
          <Touchable hitSlop={8} onPress={buttonAction} style={styles.pill}>
            <Text defaultStyle={TextStyles.Compact.Semibold.XS} style={styles.pillText}>
              {buttonText}
            </Text>
          </Touchable>
        )}
      </View>
      <Touchable aria-label="Close message" onPress={close} style={styles.close}>
        <Icon name="close-circle-outline" size={20} color={legacyColors.buttonText} />
      </Touchable>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
    paddingVertical: Space.S5,
    paddingLeft: Space.S6,
  },
  message: { flexShrink: 1, color: legacyColors.buttonText, textAlign: 'center' },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: Space.S4,
    borderWidth: 1,
    borderColor: legacyColors.background1,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.background,
  },
  pillText: { color: legacyColors.secondary },
  close: { padding: Space.S6 },
});
