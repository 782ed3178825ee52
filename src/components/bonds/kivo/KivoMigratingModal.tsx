import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { LinkText } from '@/components/common/text/LinkText';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { fitLineBreaks, scaleFactor } from '@/constants/metrics';
import { NavigationService } from '@/platform/navigation';
import { cancelOpening } from '@/services/startOpening';
import { KIVO_IMAGES } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { handOff } from './handOff';
import { MovingArrows } from './MovingArrows';

interface Props {
  kivoType?: string;
  kivoAssetCode?: string;
  modalVisible: boolean;
  setModalVisible(isVisible: boolean): void;
}

const TITLE = 'Connecting to Kivo';

const disclosure = (kivoType?: string) =>
  [
    kivoType === 'profile'
      ? 'KYC for bonds are processed via kivo'
      : 'Transactions in this bond are processed via',
    'KIVO a SEBI registered online bond platform',
    'provider. Parvel Money is acting as a partner',
    'to Kivo. By clicking on proceed you agree',
    'to the ',
  ].join('\n');

const openTerms = () =>
  NavigationService.navigate('MarketingWebViewScreen', {
    title: 'Terms & Conditions',
    uri: TERMS_AND_CONDITIONS,
  });

/** Asks for the user's consent before they are taken to the sister platform. */
export function KivoMigratingModal({
  kivoType,
  kivoAssetCode,
  modalVisible,
  setModalVisible,
}: Props) {
  // The user has chosen another asset since.
  useEffect(() => {
    if (modalVisible) cancelOpening();
  }, [modalVisible]);

  const close = () => setModalVisible(false);

  const explore = () => {
    close();
    void handOff({ type: kivoType, assetCode: kivoAssetCode });
  };

  return (
    <ClosableSheet
      isOpen={modalVisible}
      label={TITLE}
      onClose={close}
      onBack={close}
      onPressOutside={close}
      onSwipeDown={close}
    >
      <ScrollView alwaysBounceVertical={false}>
        {/* Takes the touch before the sheet does, or iOS wouldn't scroll. */}
        <View onStartShouldSetResponder={() => true} style={styles.content}>
          <View style={styles.logos}>
            <Picture uri={KIVO_IMAGES.appLogo} alt="Parvel Money" style={styles.logo} />
            <MovingArrows isMoving={modalVisible} />
            <Picture uri={KIVO_IMAGES.logo} alt="Kivo" style={styles.logo} />
          </View>
          <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
            {TITLE}
          </Text>
          <LinearGradient
            colors={['white', '#E3EBFF', 'white']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
          >
            <Text style={styles.note}>
              {fitLineBreaks('Kindly ensure you use the same mobile number\non KIVO platform')}
            </Text>
          </LinearGradient>
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid" style={styles.centred}>
            {disclosure(kivoType)}
            <LinkText defaultStyle={TextStyles.Paragraph.Medium.S} color="mid" onPress={openTerms}>
              Terms and Conditions
            </LinkText>
          </Text>
        </View>
      </ScrollView>
      <RegularButton
        label="Explore on Kivo"
        size="M"
        width="80%"
        buttonStyle={styles.button}
        onPress={explore}
      />
    </ClosableSheet>
  );
}

/** The sheet stops growing with the window at about this scale. */
const noteScale = Math.min(scaleFactor, 1.3);

const styles = StyleSheet.create({
  content: { gap: Space.S7, paddingHorizontal: Space.S4 },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  logo: { width: 80, height: 30 },
  centred: { textAlign: 'center' },
  note: {
    paddingVertical: 10 * noteScale,
    fontSize: 13 * noteScale,
    lineHeight: 19 * noteScale,
    fontWeight: '500',
    textAlign: 'center',
  },
  button: { alignSelf: 'center', marginTop: Space.S9 },
});
