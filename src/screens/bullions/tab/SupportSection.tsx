/*
 * Offers help with bullion: tutorial videos and three rows that lead to the FAQs, an email and a
 * call. Remote config supplies the videos and `useSupportLinks` the two contact actions, while the
 * FAQs open through navigation. Rows and videos carry their analytics event as data for the cards
 * that show them.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ChunkyListCard } from '@/components/common/lists/ChunkyListCard';
import { linkRow } from '@/components/common/lists/linkRow';
import { TutorialCard } from '@/components/common/media/TutorialCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { useSupportLinks } from '@/hooks/useSupportLinks';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export function SupportSection({ productCode }: { productCode: string }) {
  const navigation = useNavigation();
  const { emailSupport, callSupport } = useSupportLinks();
  // Without the config or its `bullion` list this is an empty array, so the `map` below still
  // works; the card is then rendered with no videos.
  const videos = useRemoteConfig('youtubeVideoIds')?.bullion ?? [];
  const openFaqs = () => navigation.navigate('GeneralFAQScreen', { productType: 'bullion' });

  // `eventName` comes after the spread, so it wins over a field of that name from `linkRow`.
  const rows = [
    { ...linkRow('Browse FAQs', 'help-circle', openFaqs), eventName: 'BullionHome_Faqs' },
    { ...linkRow('Email us', 'mail-01', emailSupport), eventName: 'BullionHome_Email' },
    {
      ...linkRow('Call support', 'headphones-01', callSupport),
      eventName: 'BullionHome_CallSupport',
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
      <ChunkyListCard items={rows.map((row) => ({ ...row, itemRightType: 'IconButton' }))} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  title: { textAlign: 'center' },
});
