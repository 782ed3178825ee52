import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageContext } from '@/components/common/lists/viewport';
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
  const page = useContext(PageContext);
  const view = useRef<View>(null);
  const skeletonHeight = useRef(0);

  // What comes late must not move what the user is looking at further down.
  useLayoutEffect(() => {
    const position = view.current && page?.viewport.locate(view.current);
    if (!position) return;
    const { top, bottom, viewportHeight } = position;
    const before = skeletonHeight.current;
    skeletonHeight.current = isLoading ? bottom - top : 0;
    // The rest of the skeleton may still be in view, above what is being read.
    const isAbove = top < 0 && top + before < viewportHeight / 2;
    if (!isLoading && before > 0 && isAbove) page?.compensate(bottom - top - before);
  }, [isLoading, page]);

  return (
    <View ref={view}>
      {isLoading ? (
        <SkeletonLoader
          width="100%"
          height={height}
          marginTop={Space.S12}
          borderRadius={Radius.M}
        />
      ) : (
        <View style={[styles.section, style]}>{children}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: Space.S14 },
});
