import { StyleSheet, View } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { platformName } from '@/platform/platformName';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Section } from './Section';

interface Props {
  faqs?: readonly FaqSectionRecord[];
  productType?: string;
  /** For a standalone FAQ page: no heading, and sections start expanded. */
  isGeneral?: boolean;
  /** "referralScreen" shows all questions in one list. */
  screen?: string;
  /** Lets an answer link to another section of the screen. */
  setSection?(name: string): void;
}

/** An FAQ accordion in sections. Change its `key` when the list changes, to reset its state. */
export function FaqComponent({
  faqs = [],
  productType = '',
  isGeneral = false,
  screen = '',
  setSection,
}: Props) {
  const { theme } = useTheme();
  const isReferral = screen === 'referralScreen';
  const isShares = productType === 'unlistedEquities';
  const isLeft = isShares || productType === 'fd';
  if (faqs.length === 0) return null;

  return (
    <View style={isReferral && [styles.page, { backgroundColor: Color.Canvas.default[theme] }]}>
      {!isGeneral && (
        <Text
          defaultStyle={TextStyles.Title['2XS']}
          role="heading"
          style={[styles.heading, isLeft && styles.left, isShares && styles.inset]}
        >
          Frequently Asked Questions
        </Text>
      )}
      {isReferral && (
        <Text defaultStyle={TextStyles.Title.XS} role="heading" style={styles.heading}>
          FAQs
        </Text>
      )}
      {faqs.map((record, index) => (
        <Section
          // biome-ignore lint/suspicious/noArrayIndexKey: sections never change their order
          key={index}
          record={record}
          initiallyOpen={isGeneral}
          isReferral={isReferral}
          isShares={isShares}
          setSection={setSection}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { marginBottom: platformName === 'ios' ? 10 : 30 },
  heading: { marginVertical: Space.S7, textAlign: 'center' },
  left: { textAlign: 'left' },
  inset: { paddingHorizontal: Space.S7 },
});
