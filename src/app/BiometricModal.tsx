import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { onHardwareBack } from '@/platform/hardwareBack';
import { QueuedModal } from '@/platform/views/QueuedModal';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Logo } from './Splash';

interface Props {
  visible: boolean;
  /** The sensor's name as reported by the OS. */
  biometryType: string;
  onAuthenticate(): void;
  onLogout(): void;
}

/** Lock screen that covers the app until the user authenticates. */
export function BiometricModal({ visible, biometryType, onAuthenticate, onLogout }: Props) {
  useEffect(() => onHardwareBack(() => visible), [visible]);

  return (
    <QueuedModal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      onRequestClose={() => {}}
    >
      <SafeAreaView style={styles.screen}>
        <View style={styles.middle}>
          <Logo />
          <TextComponent style={styles.text}>
            {`${biometryType} is required to open Parvel Money`}
          </TextComponent>
        </View>
        <View style={styles.buttons}>
          <Pressable role="button" onPress={onAuthenticate} style={[styles.button, styles.unlock]}>
            <TextComponent style={styles.label}>Unlock</TextComponent>
          </Pressable>
          <Pressable role="button" onPress={onLogout} style={[styles.button, styles.logout]}>
            <TextComponent style={styles.label}>Logout</TextComponent>
          </Pressable>
        </View>
      </SafeAreaView>
    </QueuedModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 20, backgroundColor: legacyColors.background },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  text: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10, paddingBottom: 20 },
  button: { flex: 1, alignItems: 'center', padding: 12, borderRadius: 8 },
  unlock: { backgroundColor: legacyColors.secondary },
  logout: { backgroundColor: legacyColors.primary },
  label: { color: 'white', fontSize: 16, fontWeight: '600', textAlign: 'center' },
});
