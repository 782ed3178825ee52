import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { ThemedButton } from '@/components/common/buttons/ThemedButton';
import { Icon } from '@/components/common/Icon';
import { Picture } from '@/components/common/Picture';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { useTimeout } from '@/hooks/useTimeout';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  modalVisible: boolean;
  setModalVisible(isVisible: boolean): void;
}

const DOCUMENTS = [
  {
    title: 'PAN',
    description: 'You should have a valid PAN',
    picture: 'app/images/webp/docvault/pan-docvault.webp',
  },
  {
    title: 'ID verification',
    description: 'PAN and Address proof copy',
    picture: 'app/images/webp/docvault/adhaar-docvault.webp',
  },
  {
    title: 'Bank Account',
    description: 'Your bank account will be registered with us',
    picture: 'app/images/webp/docvault/bank-docvault.webp',
  },
  {
    title: 'Demat Account Number',
    description: 'Your DEMAT account details will be registered with us',
    picture: 'app/images/webp/docvault/demat-docvault.webp',
  },
];

const WIZARD_DELAY_MS = 100;

/** Lists the documents to keep ready before the KYC starts. A tap anywhere closes it. */
export function KycDocModal({ modalVisible, setModalVisible }: Props) {
  const navigation = useNavigation();
  const schedule = useTimeout();
  const close = () => setModalVisible(false);

  function startKyc() {
    AnalyticsService.logEvent({ eventName: 'App_KYC_Initiated' });
    close();
    schedule(() => navigation.navigate('UserKyc'), WIZARD_DELAY_MS);
  }

  return (
    <Sheet
      isOpen={modalVisible}
      label="Documents for your KYC"
      onPressOutside={close}
      onBack={close}
      padding={Space.S7}
      style={styles.sheet}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.content}>
        <Touchable aria-label="Close" hitSlop={10} onPress={close} style={styles.close}>
          <Icon name="close" size={24} color={GlobalColors['slate-gray'][900]} />
        </Touchable>
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
          Keep the following documents ready to verify your KYC
        </Text>
        {DOCUMENTS.map(({ title, description, picture }) => (
          <View key={title} style={styles.row}>
            <Picture uri={`${ASSET_HOST}${picture}`} style={styles.picture} />
            <View style={styles.texts}>
              <Text defaultStyle={TextStyles.Paragraph.Medium.M}>{title}</Text>
              <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="dim">
                {description}
              </Text>
            </View>
          </View>
        ))}
        <ThemedButton buttonLabel="Next" buttonWidth="100%" onPress={startKyc} />
      </Pressable>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: GlobalColors.white },
  content: { gap: Space.S7, cursor: 'auto' },
  close: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S7 },
  picture: { width: 50, height: 50 },
  texts: { flex: 1 },
});
