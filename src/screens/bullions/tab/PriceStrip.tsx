import { StyleSheet, View } from 'react-native';
import { LivePriceStrip } from '@/components/bullions/LivePriceStrip';
import { DashLine } from '@/components/common/text/DashLine';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ActionFooter } from './ActionFooter';

/** The price of the active metal, with the invitation to buy it. */
export function PriceStrip() {
  const { theme } = useTheme();
  return (
    <View style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
      <LivePriceStrip />
      <DashLine />
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.invitation}>
        Start investing with as little as ₹10
      </Text>
      <ActionFooter />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: Space.S7, padding: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  invitation: { textAlign: 'center' },
});
