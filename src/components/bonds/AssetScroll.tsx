import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { Space } from '@/theme/tokens';

interface Props {
  ref: Ref<PageScrollHandle>;
  children: ReactNode;
}

/** The column of sections on the page of a bond, a debenture or a public issue. */
export function AssetScroll({ ref, children }: Props) {
  return (
    <PageScroll
      ref={ref}
      contentContainerStyle={styles.sections}
      keyboardDismissMode="interactive"
      bottomOffset={Space.S9}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
    >
      {children}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Space.S6, padding: Space.S6 },
});
