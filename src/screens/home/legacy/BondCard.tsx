/*
 * Draws one carousel card for a fixed deposit or another asset, such as a bond. The two kinds of
 * record share most fields, and `isDeposit` tells them apart wherever they differ: in the ribbon,
 * in the second figure and in what a press does. A press first logs an event common to all
 * products, then takes one of three ways: the Kivo modal, the deposit's screen, or the asset's
 * page through `useAssetPages`. The card keeps no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord, OfferConfig } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { type KivoModal, kivoTypeOf } from '@/components/bonds/kivo/kivoModal';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { isDeposit } from '@/components/fd/deposit';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useAssetPages } from '@/screens/bonds/tab/useAssetPages';
import { Card } from '@/screens/fd/sections/Card';
import { PrimaryButton } from '@/screens/fd/sections/PrimaryButton';
import { ReturnFigure } from '@/screens/fd/sections/ReturnFigure';
import { styles as shared } from '@/screens/fd/sections/styles';
import { AnalyticsService } from '@/services/AnalyticsService';
import { KIVO_IMAGES } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';

interface Props {
  item: AssetRecord | FdProduct;
  appConf?: OfferConfig;
  /**
   * Called only for assets whose source is "kivoeasy".
   */
  kivoModal: KivoModal;
  isInvestedUser?: boolean;
}

const { Home_CB_View_Details_Product_Code, FD_ViewDetails_ButtonClick } = ANALYTICS_EVENTS;

/** A product in a carousel, with its rating and a button that leads to its page. */
export function BondCard({ item, appConf, kivoModal, isInvestedUser }: Props) {
  const navigation = useNavigation();
  // Called for deposits too, although they don't use it, because a hook may not be called
  // conditionally.
  const { goToAssetDetails } = useAssetPages(appConf, isInvestedUser);
  const { product, productType = '', displayName } = item;
  // For a deposit this stays undefined, so it neither opens the Kivo modal nor shows the
  // platform's logo.
  const source = isDeposit(item) ? undefined : item.source;

  const openDetails = () => {
    const { eventName } = Home_CB_View_Details_Product_Code;
    // The product code becomes part of the event's name: product "A" logs
    // "Home_CB_View_Details_A".
    AnalyticsService.logEvent({ eventName: eventName + product });
    // Stricter than the logo below: any non-empty source shows the logo, but only this one opens
    // the modal.
    if (source === 'kivoeasy') {
      // The modal needs its own type name; "mld", for instance, becomes "kivoMldItems".
      kivoModal({ assetCode: product, type: kivoTypeOf(productType) });
    } else if (isDeposit(item)) {
      // Deposits log a second event, with the code in its data instead of its name.
      AnalyticsService.logEvent({
        eventName: FD_ViewDetails_ButtonClick.eventName,
        eventData: { assetCode: product },
      });
      navigation.navigate('UpSwingScreen', { assetCode: product });
    } else {
      // Logs an event of its own before it opens the page, so none is added here.
      goToAssetDetails({ assetType: productType, assetCode: product });
    }
  };

  return (
    <Card style={[shared.inCarousel, styles.card]}>
      <Rating item={item} />
      <View style={[shared.row, styles.name]}>
        <Picture uri={item.logoUrl} style={styles.logo} />
        <Text defaultStyle={TextStyles.Compact.Semibold.M} style={styles.text}>
          {displayName ?? MISSING}
        </Text>
        {!!source && <Picture uri={KIVO_IMAGES.logo} style={styles.platform} />}
      </View>
      <View style={styles.figures}>
        <ReturnFigure
          item={item}
          isSenior
          caption={isDeposit(item) ? 'p.a. interest' : undefined}
        />
        <Feature item={item} />
      </View>
      <PrimaryButton
        label="View Details"
        aria-label={`View Details, ${displayName ?? product}`}
        onPress={openDetails}
      />
    </Card>
  );
}

/**
 * The ribbon's icon depends on the issuer's category for both kinds of product, but the word
 * before the rating is for deposits only. With a rating of "AA", an NBFC deposit reads "CRISIL
 * AA", a bank's deposit "Insured AA", and a bond just "AA".
 */
function Rating({ item }: Pick<Props, 'item'>) {
  const { theme } = useTheme();
  // Compared in lower case, so "NBFC" and "nbfc" count as the same.
  const isNbfc = item.issueCategory?.toLowerCase() === 'nbfc';
  const agency = isNbfc ? 'CRISIL ' : 'Insured ';
  return (
    <View style={[styles.ribbon, { backgroundColor: Color.Fill.validation.success[theme] }]}>
      <Svg icon={isNbfc ? 'star-circle' : 'shield-check'} size={14} stroke="white" />
      <Text defaultStyle={TextStyles.Compact.Semibold.XS} color="static.always-white">
        {(isDeposit(item) ? agency : '') + (item.rating ?? MISSING)}
      </Text>
    </View>
  );
}

/** What a deposit offers besides its interest, or when another product ends. */
function Feature({ item }: Pick<Props, 'item'>) {
  // A deposit shows its second tag, at index 1; with fewer tags the value is undefined and only
  // the caption appears. Dates are read month first, so "03/01/2027" means 1 March.
  const [value, caption] = isDeposit(item)
    ? [item.productTags?.[1]?.tag?.trim(), 'Special Feature']
    : [formatDate(item.maturityDate, 'MM/DD/YYYY', 'Do MMM YYYY'), 'Maturity Date'];
  return (
    <View style={styles.feature}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S}>{value}</Text>
      <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        {caption}
      </Text>
    </View>
  );
}

/**
 * The negative margin moves the ribbon out past the right edge of the card's content, and only its
 * left corners are rounded, so it looks attached to that side. `figures` grows to take up spare
 * height, which keeps the button at the bottom of taller cards.
 */
const styles = StyleSheet.create({
  card: { gap: Space.S6 },
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: Space.S3,
    marginRight: -Space.S7,
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S5,
    borderTopLeftRadius: Radius.XS,
    borderBottomLeftRadius: Radius.XS,
  },
  name: { gap: Space.S5 },
  logo: { width: 40, height: 40, borderRadius: Radius.S },
  text: { flex: 1 },
  platform: { width: 25, height: 25 },
  figures: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', gap: Space.S7 },
  feature: { flex: 1, alignItems: 'flex-end' },
});
