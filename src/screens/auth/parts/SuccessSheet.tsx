import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Text } from '@/theme/typography';

interface Props {
  isOpen: boolean;
  /** How long the sheet is shown, in milliseconds. */
  duration?: number;
  /** Called after `duration`; the parent closes the sheet. */
  onEnd(): void;
}

/** Briefly confirms that a phone number or e-mail address has been verified. */
export function SuccessSheet({ isOpen, duration = 1000, onEnd }: Props) {
  const { height } = useWindowDimensions();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => end(), duration);
    return () => clearTimeout(timer);
  }, [isOpen, duration]);

  return (
    <Sheet isOpen={isOpen} label="Verified Successfully!" style={styles.sheet}>
      <View style={[styles.content, { height: height * 0.3 }]}>
        <Icon name="check-circle" size={80} color="#4ABF37" />
        <Text role="status" style={styles.text}>
          Verified Successfully!
        </Text>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: 'white' },
  content: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
});
