/*
 * Tells the user that the number of UPI applications is used up and gives the support address as
 * the way on. It takes no props and has no button of its own, so the dialog's frame has to offer
 * the way out.
 */
import { StyleSheet } from 'react-native';
import { LinkText } from '@/components/common/text/LinkText';
import { openEmail } from '@/platform/links';
import { SUPPORT_EMAIL } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';
import { LimitHeading } from './LimitHeading';

const { Regular, Bold } = TextStyles.Paragraph;

export function ApplicationLimitMode() {
  // The line breaks stand in quoted strings because JSX drops those between lines of plain text.
  return (
    <>
      <LimitHeading title="Application Limit Exceeded!" />
      <Text defaultStyle={Regular.S} style={styles.centred}>
        You are permitted a maximum of <Text defaultStyle={Bold.S}>5</Text> Applications through
        UPI.
      </Text>
      <Text defaultStyle={Regular.S} style={styles.centred}>
        {'Kindly reach out to us at\n'}
        <LinkText onPress={() => openEmail(SUPPORT_EMAIL)} style={styles.link}>
          {SUPPORT_EMAIL}
        </LinkText>
        {'\nto proceed further'}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  link: { color: legacyColors.secondary },
});
