import { useNavigation } from '@react-navigation/native';
import { LinkText } from '@/components/common/text/LinkText';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** Adds consent to WhatsApp messages. */
  withMessages?: boolean;
}

/** The terms the user accepts by continuing. */
export function ConsentText({ withMessages = false }: Props) {
  const navigation = useNavigation();
  const openTerms = () =>
    navigation.navigate('MarketingWebViewScreen', {
      title: 'Terms & Conditions',
      uri: TERMS_AND_CONDITIONS,
    });

  return (
    <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
      By proceeding, I accept the{' '}
      <LinkText defaultStyle={TextStyles.Compact.Regular.XS} color="mid" onPress={openTerms}>
        {withMessages ? 'Terms & Conditions,' : 'Terms & Conditions.'}
      </LinkText>
      {withMessages &&
        ' and agree to receive messages such as OTPs & important updates on WhatsApp.'}
    </Text>
  );
}
