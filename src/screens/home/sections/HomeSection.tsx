import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Radius, Space } from '@/theme/tokens';

interface Props {
  isLoading: boolean;
  /** Of the placeholder. */
  height: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A section of the home page, with its distance to the one above. While the page loads, a placeholder
 * of about its height.
 */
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
