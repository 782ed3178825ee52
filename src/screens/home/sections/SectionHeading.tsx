import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TextStyles } from '@/theme/typography';
import { BorderStarComponent } from './BorderStarComponent';
import { SlidingTextAnimation } from './SlidingTextAnimation';

interface Props {
  title: ReactNode;
  /** Refers to the footer's disclaimer. */
  hasAsterisk?: boolean;
  /** Short selling points, rotated below the title. */
  claims?: readonly string[];
}

export function SectionHeading({ title, hasAsterisk = false, claims }: Props) {
  return (
    <>
      <View style={styles.row}>
        <Text role="heading" defaultStyle={TextStyles.Title.M} style={styles.title}>
          {title}
        </Text>
        {hasAsterisk && (
          <Text aria-hidden defaultStyle={TextStyles.Title.XS}>
            *
          </Text>
        )}
      </View>
      {claims && (
        <>
          <SlidingTextAnimation>{claims}</SlidingTextAnimation>
          <BorderStarComponent />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
});
