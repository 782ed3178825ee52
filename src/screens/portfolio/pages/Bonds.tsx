import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { handOff } from '@/components/bonds/kivo/handOff';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { LinkText } from '@/components/common/text/LinkText';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { fitLineBreaks } from '@/constants/metrics';
import { useAction } from '@/hooks/useAction';
import { cancelOpening } from '@/services/startOpening';
import { KIVO_IMAGES } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const { Regular, Medium } = TextStyles.Paragraph;

/** Bonds are held at the sister platform. */
export function Bonds() {
  const navigation = useNavigation();
  const [proceed, isBusy] = useAction(() => handOff({ type: 'kivoPortfolio' }));
  // Its page would cover the tab or chip that the user has opened since.
  useEffect(() => cancelOpening, []);
  const openTerms = () =>
    navigation.navigate('MarketingWebViewScreen', {
      title: 'Terms & Conditions',
      uri: TERMS_AND_CONDITIONS,
    });

  return (
    <View style={styles.column}>
      <Picture uri={KIVO_IMAGES.strip} alt="Kivo" style={styles.strip} />
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
        {fitLineBreaks('Access your bonds portfolio on\nour platform, Kivo')}
      </Text>
      <Text defaultStyle={Regular.XS} color="mid" style={styles.centred}>
        {fitLineBreaks(
          'Parvel Money acts as a partner to Kivo, a SEBI-\nregistered online bond platform provider. By\nclicking on proceed, you agree to the ',
        )}
        <LinkText defaultStyle={Medium.XS} color="mid" onPress={openTerms}>
          terms and conditions
        </LinkText>
      </Text>
      <RegularButton
        size="M"
        width="100%"
        label="Proceed to Kivo"
        disabled={isBusy}
        onPress={proceed}
      />
      <Text defaultStyle={Regular.XS} color="mid" style={styles.centred}>
        Please use the same mobile number on Kivo
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Space.S7, paddingVertical: Space.S11 },
  strip: { width: '100%', height: 30 },
  centred: { textAlign: 'center' },
});
