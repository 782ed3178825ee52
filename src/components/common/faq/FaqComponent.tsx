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
  /** On a page of its own: without a heading, and unfolded. */
  isGeneral?: boolean;
  /** "referralScreen" sets all questions in one list. */
  screen?: string;
  /** Lets an answer lead to another section of its screen. */
  setSection?(name: string): void;
}

/** Questions that unfold their answers, in sections. Give another list another `key`. */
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
      {faqs.map((record, place) => (
        <Section
          // biome-ignore lint/suspicious/noArrayIndexKey: sections never change their order
          key={place}
          record={record}
          isOpenAtFirst={isGeneral}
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
