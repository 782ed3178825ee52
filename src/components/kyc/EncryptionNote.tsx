/*
 * Shows a centred row with a shield and a fixed sentence about how data is stored; it takes no
 * props and reads no state.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { fitEnlarged } from '@/constants/metrics';
import { FontSize, FontWeight, GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';

export function EncryptionNote() {
  return (
    <View style={styles.row}>
      <Icon name="shield-outline" size={20} color={GlobalColors['slate-gray'][300]} />
      <Text style={styles.encryptionText}>
        All data stored is encrypted by DEKs, which use AES-256
      </Text>
    </View>
  );
}

/**
 * The text may shrink, so on a narrow screen it wraps beside the icon, while a short line stays
 * centred with it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S3 },
  encryptionText: {
    flexShrink: 1,
    fontSize: fitEnlarged(FontSize['2XS']),
    fontWeight: FontWeight.Medium,
    color: GlobalColors['slate-gray'][500],
  },
});
