/*
 * Advertises unlisted baskets with fixed texts and pictures and leads to the tab for unlisted
 * shares. The outer component adds the heading and the loading state, the inner one draws the card
 * with the benefits and the button. Nothing is fetched here but the pictures; the loading flag
 * comes from the page.
 */
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { fitLineBreaks } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

/**
 * The narrow segment type lets the compiler reject any other tab, yet a setter that accepts more
 * tabs can still be passed in.
 */
interface ContentProps {
  setBottomTab(segment: 'unlistedEquities'): void;
}

interface Props extends ContentProps {
  isHomePageLoading: boolean;
}

const CLAIMS = [
  'Diversify your investments with our baskets',
  'Insulated risks from a particular sector',
  'Growth potential across diverse industries',
];

/**
 * The titles double as React keys and must stay unique. The picture paths are appended to
 * `ASSET_HOST` without a separator, so they have no leading slash and the host has to end in one.
 */
const BENEFITS = [
  {
    title: 'Diversified',
    description: 'Invest in multiple shares, industries,\nand opportunities',
    picture: 'app/images/webp/home/Diversified_basket.webp',
  },
  {
    title: 'Balanced risk',
    description: "Don't pin your hopes on a single stock",
    picture: 'app/images/webp/home/Balanced_risk_basket.webp',
  },
  {
    title: 'Beginner friendly',
    description: "We've done the research for you",
    picture: 'app/images/webp/home/Beginner_friendly_basket.webp',
  },
];

/** Introduces baskets of unlisted shares; the same for every user. */
export function BasketHomePageListing({ setBottomTab, isHomePageLoading }: Props) {
  // While loading, `HomeSection` shows a skeleton 400 high in place of its children, so the
  // heading and the card are mounted only afterwards.
  return (
    <HomeSection isLoading={isHomePageLoading} height={400}>
      <SectionHeading title="Unlisted baskets" claims={CLAIMS} />
      <UnlistedBasketContentComponent setBottomTab={setBottomTab} />
    </HomeSection>
  );
}

/**
 * Knows nothing of the loading state and brings no heading, so it can be rendered without the
 * section around it.
 */
export function UnlistedBasketContentComponent({ setBottomTab }: ContentProps) {
  // Only the border colour follows the theme here; it is merged over the fixed card style.
  const { theme } = useTheme();
  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
      <Text defaultStyle={TextStyles.Title.XS}>{'Maximised opportunity,\nminimum risk'}</Text>
      {BENEFITS.map(({ title, description, picture }) => (
        <View key={title} style={styles.benefit}>
          <Picture uri={ASSET_HOST + picture} fit="fill" style={styles.picture} />
          <View style={styles.texts}>
            <Text defaultStyle={TextStyles.Title['3XS']}>{title}</Text>
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
              {fitLineBreaks(description)}
            </Text>
          </View>
        </View>
      ))}
      <RegularButton
        size="M"
        width="100%"
        label="Explore unlisted baskets"
        eventName={ANALYTICS_EVENTS.Home_Viewall_US_Basket.eventName}
        onPress={() => setBottomTab('unlistedEquities')}
      />
    </View>
  );
}

/**
 * `texts` takes the width that the 64-wide picture and the gap leave over. Without `flex: 1` a
 * long description could run past the card's edge instead of wrapping.
 */
const styles = StyleSheet.create({
  card: {
    gap: Space.S9,
    paddingVertical: Space.S9,
    paddingHorizontal: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: Space.S9 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1, gap: Space.S3 },
});
