import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Text } from '@/theme/typography';

interface Props {
  isOpen: boolean;
  /** How long it stays, in milliseconds. */
  duration?: number;
  /** Its owner closes it and goes on. */
  onEnd(): void;
}

/** Tells for a moment that a phone number or an e-mail address is verified. */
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
        <MaterialCommunityIcons name="check-circle" size={80} color="#4ABF37" />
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
