import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/components/bonds/formatMoney';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber, MISSING } from '@/utils/figures';
import { PriceQuestions } from '../sheets/PriceQuestions';

interface Props {
  ytm?: number;
  unitPrice?: number;
}

const { Regular, Semibold } = TextStyles.Compact;

export function PriceLines({ ytm, unitPrice }: Props) {
  const [showsQuestions, setShowsQuestions] = useState(false);
  const yieldWith = (unit: string) => (ytm === undefined ? MISSING : formatNumber(ytm) + unit);
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text defaultStyle={Regular.S} color="mid" style={styles.text}>
          YTM for you:{' '}
          <Text defaultStyle={Semibold.M} style={styles.yield}>
            {yieldWith('% p.a.')}
          </Text>
        </Text>
        <InfoButton
          topic="YTM"
          text={`YTM is based on the offer applicable for you: ${yieldWith('% (Current Yield)')}`}
        />
      </View>
      <View style={styles.line}>
        <Text defaultStyle={Regular.S} color="mid" style={styles.text}>
          Current Price:{' '}
          <Text defaultStyle={Semibold.S}>
            {unitPrice === undefined ? MISSING : `${formatMoney(unitPrice)} / unit`}
          </Text>
        </Text>
        <InfoButton topic="Current Price" onPress={() => setShowsQuestions(true)} />
      </View>
      <PriceQuestions isOpen={showsQuestions} onClose={() => setShowsQuestions(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: Space.S5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  text: { flexShrink: 1 },
  yield: { color: legacyColors.primary },
});
