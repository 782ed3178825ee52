import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text, TextStyles } from '@/theme/typography';
import { BorderStarComponent } from './BorderStarComponent';
import { SlidingTextAnimation } from './SlidingTextAnimation';

interface Props {
  title: ReactNode;
  /** Short selling points, rotated below the title. */
  claims?: readonly string[];
}

export function SectionHeading({ title, claims }: Props) {
  return (
    <>
      <Text role="heading" defaultStyle={TextStyles.Title.M} style={styles.title}>
        {title}
      </Text>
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
  title: { textAlign: 'center' },
});
