import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { Colors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** Counted from 1. It chooses the icon. */
  position: number;
  iconSize?: number;
  children: ReactNode;
}

/** One reason to invest in an asset. */
export function ReasonCard({ position, iconSize = 32, children }: Props) {
  return (
    <View style={styles.card}>
      <Picture
        uri={`${ASSET_HOST}app/images/why-invest/why${position}.png`}
        style={{ width: iconSize, height: iconSize }}
      />
      <Text defaultStyle={TextStyles.Compact.Regular.S} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    padding: Space.S6,
    borderWidth: 1,
    borderColor: Colors['slate-gray'][100],
    borderRadius: Radius.M,
  },
  text: { flex: 1 },
});
