import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SectionCard } from '../SectionCard';

interface Props {
  title: string;
  /** The asset's reasons, separated by "|". They may hold markup. */
  whyInvest?: string;
  iconSize?: number;
  renderReason?(reason: string): ReactNode;
}

const reasonsOf = (whyInvest = '') =>
  whyInvest
    .replace(/<[^>]*>/g, '')
    .trim()
    .split('|');

/** The reasons to invest in an asset, each with the icon of its position. */
export function ReasonsCard({ title, whyInvest, iconSize = 20, renderReason }: Props) {
  return (
    <SectionCard title={title}>
      {reasonsOf(whyInvest).map((reason, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a reason is identified by its position
        <View key={index} style={styles.card}>
          <Picture
            uri={`${ASSET_HOST}app/images/why-invest/why${index + 1}.png`}
            style={{ width: iconSize, height: iconSize }}
          />
          <Text defaultStyle={TextStyles.Compact.Regular.S} style={styles.text}>
            {renderReason?.(reason) ?? reason}
          </Text>
        </View>
      ))}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    padding: Space.S6,
    borderWidth: 1,
    borderColor: GlobalColors['slate-gray'][100],
    borderRadius: Radius.M,
  },
  text: { flex: 1 },
});
