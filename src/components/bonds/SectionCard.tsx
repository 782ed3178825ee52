import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingView } from '@/components/common/StateViews';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export const TINT = '#E5E9FF';

interface Props {
  title?: string;
  isTinted?: boolean;
  /** For a page that scrolls to the card. */
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One section of the page of a bond, a debenture or a public issue. */
export function SectionCard({ title, isTinted = false, ref, style, children }: Props) {
  return (
    <View ref={ref} collapsable={false} style={[styles.card, isTinted && styles.tinted, style]}>
      {title !== undefined && <SectionTitle title={title} />}
      {children}
    </View>
  );
}

/** Keeps the room of a section that is loading. */
export const SectionPlaceholder = ({ height }: { height: number }) => (
  <SectionCard style={{ height }}>
    <LoadingView />
  </SectionCard>
);

export function SectionTitle({ title, isCentred }: { title: string; isCentred?: boolean }) {
  return (
    <Text
      role="heading"
      defaultStyle={TextStyles.Compact.Semibold.L}
      style={[styles.title, isCentred && styles.centred]}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Space.S6,
    padding: Space.S7,
    borderRadius: Radius.L,
    backgroundColor: legacyColors.background,
    boxShadow: '0 1px 3px rgba(14, 15, 23, 0.12)',
  },
  tinted: { backgroundColor: TINT },
  title: { color: legacyColors.secondary },
  centred: { textAlign: 'center' },
});
