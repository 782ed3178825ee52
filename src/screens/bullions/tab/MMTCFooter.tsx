import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export function MMTCFooter() {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.text}>
        Digital Gold/Silver on Parvel Money powered by MMTC-PAMP
      </Text>
      <View style={styles.right}>
        <Picture uri={`${ASSET_HOST}app/images/bullions/pamp-logo.png`} style={styles.logo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S7 },
  text: { flex: 1 },
  right: { flex: 1, alignItems: 'flex-end' },
  logo: { width: 60, height: 60 },
});
