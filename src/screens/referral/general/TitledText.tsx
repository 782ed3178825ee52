/*
 * Centres a heading above a dimmed paragraph, passing both through `fitLineBreaks`.
 */
import { StyleSheet, View } from 'react-native';
import { fitLineBreaks } from '@/constants/metrics';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/**
 * Callers may put line breaks into either string, as the referral and KYC texts do.
 */
export const TitledText = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.block}>
    <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
      {fitLineBreaks(title)}
    </Text>
    <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
      {fitLineBreaks(text)}
    </Text>
  </View>
);

/**
 * `textAlign` centres each line, which matters for texts with several lines.
 */
const styles = StyleSheet.create({
  block: { gap: Space.S5 },
  centred: { textAlign: 'center' },
});
