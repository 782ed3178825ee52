import { Pressable, StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { LinkText } from '@/components/common/text/LinkText';
import { fitLineBreaks } from '@/constants/metrics';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  title?: string;
  /** A line above the title. */
  heading?: string;
  goBackAction?(): void;
  subTitle?: string;
  subTitleAction?(): void;
  /** "mobileOtpScreen" offers to change the number instead of the e-mail address. */
  screen?: string;
  skipAction?(): void;
}

/** The header of the sign-in screens. */
export function LoginHeaderComponent({
  title,
  heading,
  goBackAction,
  subTitle,
  subTitleAction,
  screen,
  skipAction,
}: Props) {
  const isPhone = screen === 'mobileOtpScreen';

  return (
    <View style={styles.header}>
      {skipAction && (
        <Pressable role="button" onPress={skipAction} style={styles.skip}>
          <Text style={styles.skipText}>Skip</Text>
          <Svg icon="skip-forward" size={16} stroke="white" />
        </Pressable>
      )}
      {!!title && (
        <View style={styles.titles}>
          {goBackAction && (
            <View style={styles.back}>
              <Svg icon="arrow-narrow-left" size={20} stroke="black" onPress={goBackAction} />
            </View>
          )}
          {!!heading && (
            <Text defaultStyle={TextStyles.Paragraph.Regular.L} color="mid" style={styles.heading}>
              {heading}
            </Text>
          )}
          <Text defaultStyle={TextStyles.Title.M} role="heading">
            {fitLineBreaks(title)}
          </Text>
        </View>
      )}
      {!!subTitle && (
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.subTitle}>
          {subTitle}
          {isPhone ? '\n' : ' '}
          <LinkText
            defaultStyle={TextStyles.Paragraph.Regular.S}
            color="mid"
            onPress={subTitleAction}
          >
            {isPhone ? 'Change number?' : 'Change email?'}
          </LinkText>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 15 },
  skip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: Space.S3 },
  skipText: { fontSize: 12, fontWeight: '600', color: 'white' },
  titles: { paddingTop: 20 },
  back: { alignSelf: 'flex-start', marginBottom: 10 },
  heading: { marginBottom: 8 },
  subTitle: { marginTop: 20 },
});
