/*
 * Lists features as rows of a marker, a text and optional info icons. Callers describe each row as
 * data, and the flags on it decide which icon follows the text. A plain info text goes straight to
 * the button, while the liquidity explanation comes from a shared hook.
 */
import { StyleSheet, View } from 'react-native';
import { useLiquidityAlert } from '@/components/bonds/sections/useLiquidityAlert';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Icon } from '@/components/common/Icon';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export interface Feature {
  /**
   * Doubles as the React key and as the topic of the info icon, so it must be unique within a
   * list.
   */
  text: string;
  /** Shown in an alert by an icon after the text. */
  info?: string;
  /** The icon explains what selling early costs, with a link to the terms. */
  explainsLiquidity?: boolean;
}

interface Props {
  features: readonly Feature[];
  marker: 'check' | 'bullet';
}

export function FeatureList({ features, marker }: Props) {
  // Called once for the list, since a hook can't be called inside the map below; the rows that
  // explain liquidity share the function.
  const explainLiquidity = useLiquidityAlert();
  return (
    <View style={styles.list}>
      {features.map(({ text, info, explainsLiquidity }) => (
        <View key={text} style={styles.row}>
          {marker === 'check' ? (
            <Icon name="check-circle" size={20} color={legacyColors.secondary} />
          ) : (
            <View style={styles.bullet} />
          )}
          <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.text}>
            {text}
          </Text>
          {!!info && <InfoButton topic={text} text={info} />}
          {explainsLiquidity && <InfoButton topic={text} onPress={explainLiquidity} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.S6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  bullet: {
    width: 6,
    height: 6,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
  },
  text: { flexShrink: 1 },
});
