import { StyleSheet, View } from 'react-native';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Icon } from '@/components/common/Icon';
import { showAlert } from '@/platform/alert';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Offer } from './investRules';

const LABEL = 'Offer Benefit';
const { Regular, Medium, Semibold } = TextStyles.Compact;

export function OfferRow({ value, info, expiry }: Offer) {
  return (
    <View>
      <View style={styles.row}>
        <Icon name="gift-outline" size={ICON_SIZE} color={legacyColors.primary} />
        <Text defaultStyle={Medium.S} style={styles.text}>
          {LABEL}
        </Text>
        {info && <InfoButton topic={LABEL} onPress={() => showAlert(LABEL, info)} />}
        <Text defaultStyle={Semibold.S} style={[styles.text, styles.value]}>
          {value}
        </Text>
      </View>
      {expiry && (
        <Text defaultStyle={Regular.XS} color="mid" style={styles.expiry}>
          {expiry}
        </Text>
      )}
    </View>
  );
}

const ICON_SIZE = 18;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  text: { color: legacyColors.primary },
  value: { marginLeft: 'auto' },
  expiry: { marginTop: Space.S2, marginLeft: ICON_SIZE + Space.S4 },
});
