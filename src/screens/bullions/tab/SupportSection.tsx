import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ChunkyListCard } from '@/components/common/lists/ChunkyListCard';
import { TutorialCard } from '@/components/common/media/TutorialCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { openUrl } from '@/platform/links';
import { SUPPORT_EMAIL, SUPPORT_PHONES } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Entry {
  text: string;
  icon: string;
  eventName: string;
  open(): void;
}

/** The whole row does the same. */
const toRow = ({ text, icon, eventName, open }: Entry) => ({
  text,
  eventName,
  showItemLeft: true,
  iconLeft: icon,
  showItemRight: true,
  iconRight: 'arrow-narrow-right',
  itemRightType: 'IconButton' as const,
  textCallback: open,
  itemLeftCallback: open,
  itemRightCallback: open,
});

export function SupportSection({ productCode }: { productCode: string }) {
  const navigation = useNavigation();
  const appConf = useRemoteConfig('appConf');
  const videos = useRemoteConfig('youtubeVideoIds')?.bullion ?? [];

  const openLink = (url: string) => void openUrl(url).catch(() => {});
  const entries: Entry[] = [
    {
      text: 'Browse FAQs',
      icon: 'help-circle',
      eventName: 'BullionHome_Faqs',
      open: () => navigation.navigate('GeneralFAQScreen', { productType: 'bullion' }),
    },
    {
      text: 'Email us',
      icon: 'mail-01',
      eventName: 'BullionHome_Email',
      open: () => openLink(appConf?.mailus ?? `mailto:${SUPPORT_EMAIL}`),
    },
    {
      text: 'Call support',
      icon: 'headphones-01',
      eventName: 'BullionHome_CallSupport',
      open: () => openLink(appConf?.contactSupport ?? `tel:${SUPPORT_PHONES[0]}`),
    },
  ];

  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
        Help & Support
      </Text>
      {productCode !== 'XAG' && ( // the videos are about gold
        <TutorialCard
          videos={videos.map(({ title, videoId, iconUrl }) => ({
            title,
            videoId,
            iconUrl,
            eventName: 'BullionHome_Help',
            eventData: { title, videoId },
          }))}
        />
      )}
      <ChunkyListCard items={entries.map(toRow)} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  title: { textAlign: 'center' },
});
