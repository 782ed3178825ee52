import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Diagram } from '@/components/bonds/Diagram';
import { TINT } from '@/components/bonds/SectionCard';
import { Carousel } from '@/components/common/media/Carousel';
import { LinkText } from '@/components/common/text/LinkText';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { isAccelerator } from '../../variant';
import { Band } from '../Band';

interface Investor {
  title: string;
  description: string;
  picture: string;
}

const PICTURE_1 = 'images/webp/ideal1.webp';
const PICTURE_2 = 'images/webp/ideal2.webp';

const BALANCED: readonly Investor[] = [
  {
    title: 'Has never invested in the Stock Market due to a fear of losses',
    description:
      'If the fear of losses has kept you away from shares, this is a gentler start. You earn at least fixed-deposit-like returns with 100% principal protection, and a share in the rise of the Nifty 50 can take your returns up to 30% at maturity.',
    picture: PICTURE_1,
  },
  {
    title: 'Wants to reduce the risk of their Equity portfolio but continue investing in Nifty',
    description:
      'Adding an MLD lowers the total risk of your portfolio. The returns of the Balanced MLD follow the Nifty 50, while 100% of your principal is protected at maturity.',
    picture: PICTURE_2,
  },
];

const ACCELERATOR: readonly Investor[] = [
  {
    title: 'Confused whether to invest in Nifty at 20,000 levels?',
    description:
      'A lump sum is hard to place when the Nifty is at all-time highs near 20,000. You can buy this MLD without the fear of a fall: you gain if the index rises, and your principal is protected at maturity if it does not.',
    picture: PICTURE_1,
  },
  {
    title: 'Want to book profits in Equities but don’t want to regret later?',
    description:
      'Timing the sale of your shares hurts either way: sell early and you miss the rally, hold on and your profits may slip away. An MLD keeps you invested in the market, with peace of mind.',
    picture: PICTURE_1,
  },
];

const DOTS = { size: 8, color: GlobalColors['slate-gray'][200], currentColor: GlobalColors.black };

export function WhyMLD({ asset }: { asset?: AssetRecord }) {
  const [title, investors] = isAccelerator(asset)
    ? ['This MLD is ideal for someone who', ACCELERATOR]
    : ['The Balanced MLD maybe ideal for someone who…', BALANCED];
  return (
    <Band title={title} background={TINT}>
      <Carousel
        aria-label="Who this MLD suits"
        items={investors}
        renderItem={(investor) => <Slide {...investor} />}
        height={520}
        loops
        swipes={false}
        period={5000}
        dots={DOTS}
      />
      <Recommendation />
    </Band>
  );
}

function Slide({ title, description, picture }: Investor) {
  return (
    <View style={styles.slide}>
      <Diagram path={picture} height={300} />
      <Text defaultStyle={TextStyles.Compact.Bold.M} style={styles.centred}>
        {title}
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.centred}>
        {description}
      </Text>
    </View>
  );
}

function Recommendation() {
  const navigation = useNavigation();
  return (
    <View style={styles.recommendation}>
      <Text defaultStyle={TextStyles.Compact.Medium.S} style={styles.centred}>
        Think this product is ideal for someone you know? Recommend it to them.
      </Text>
      <LinkText
        defaultStyle={TextStyles.Compact.Semibold.S}
        style={styles.link}
        onPress={() => navigation.navigate('ReferralScreen', { segment: 'bonds' })}
      >
        Check out our Referral Program here.
      </LinkText>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, justifyContent: 'center', gap: Space.S6, paddingHorizontal: Space.S4 },
  centred: { textAlign: 'center' },
  recommendation: { alignItems: 'center' },
  link: { paddingVertical: Space.S6, color: legacyColors.secondary, textAlign: 'center' },
});
