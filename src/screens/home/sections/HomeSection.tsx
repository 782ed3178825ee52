import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Radius, Space } from '@/theme/tokens';

interface Props {
  isLoading: boolean;
  /** Height of the skeleton. */
  height: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A home page section with its top margin; renders a skeleton while loading. */
export function HomeSection({ isLoading, height, style, children }: Props) {
  if (isLoading) {
    return (
      <SkeletonLoader width="100%" height={height} marginTop={Space.S12} borderRadius={Radius.M} />
    );
  }
  return <View style={[styles.section, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  section: { marginTop: Space.S14 },
});
