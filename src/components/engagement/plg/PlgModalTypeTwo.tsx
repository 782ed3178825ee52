/*
 * Shows a sheet with shared headings and a body chosen by `cardType`. For products, `assets` is
 * filtered and cut to a few cards, and a pressed card hands its product back through `onConfirm`.
 * The referral body does its own sharing and reports nothing to the owner. Visibility belongs to
 * the owner too: the callbacks only tell it what was pressed.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CrossSellProduct } from '@/api/userRecords';
import { Picture } from '@/components/common/Picture';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ProductCard } from './ProductCard';
import { ReferralInvite } from './ReferralInvite';
import { StarSeparator } from './StarSeparator';

interface Props {
  visible?: boolean;
  showClose?: boolean;
  /** "productCard" or "referralCard"; anything else leaves the body empty. */
  cardType?: string;
  headerIcon?: string;
  headerTitle?: string;
  /** Shown only with a `headerTitle`. */
  subHeader?: string;
  bodyTitle?: string;
  /** The invite's image. */
  imageUri?: string;
  assets?: CrossSellProduct[];
  /** The product just bought, which is not offered again. */
  productCode?: string;
  productType?: string;
  /** Called by the close icon. */
  onClose?(result: { cardType: string }): void;
  /** Called on the system back action and on a tap outside the sheet. */
  onCancel?(): void;
  /**
   * Receives the whole product, so the owner needs no lookup. The referral body never calls it.
   */
  onConfirm?(result: { productDetails: CrossSellProduct; cardType: string }): void;
}

const MAX_PRODUCTS = 3;

/** The sheet after a payment: offers other products, or asks the user to refer a friend. */
export const PlgModalTypeTwo = memo(function PlgModalTypeTwo({
  visible = false,
  showClose = true,
  cardType = '',
  headerIcon = '',
  headerTitle = '',
  subHeader = '',
  bodyTitle = '',
  imageUri,
  assets = [],
  productCode = '',
  productType,
  onClose,
  onCancel,
  onConfirm,
}: Props) {
  const { theme } = useTheme();
  // Filtering comes before cutting, so the bought product does not use up a place: A, BOUGHT, B,
  // C, D gives A, B, C. A product without a code is kept.
  const products = assets.filter(({ product }) => product !== productCode).slice(0, MAX_PRODUCTS);

  // Without `showClose` the sheet gets no `onClose` at all, while the back action and outside taps
  // still reach `onCancel`. The label falls back from one title to the next and then to a fixed
  // text, so the sheet is never left unnamed. The index is a key only for products without a code.
  return (
    <ClosableSheet
      isOpen={visible}
      label={headerTitle || bodyTitle || 'Order placed'}
      backdrop={Color.OverlayColors.default[theme]}
      onClose={showClose ? () => onClose?.({ cardType }) : undefined}
      onBack={onCancel}
      onPressOutside={onCancel}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {headerIcon !== '' && <Picture uri={headerIcon} style={styles.icon} />}
        {headerTitle !== '' && <Heading title={headerTitle} subHeader={subHeader} />}
        {bodyTitle !== '' && (
          <Text
            role="heading"
            defaultStyle={TextStyles.Paragraph.Semibold.M}
            color="brand.primary"
            style={styles.centredText}
          >
            {bodyTitle}
          </Text>
        )}
        {cardType === 'productCard' &&
          products.map((productDetails, index) => (
            <ProductCard
              key={productDetails.product ?? index}
              assetDetails={productDetails}
              callback={() => onConfirm?.({ productDetails, cardType })}
            />
          ))}
        {cardType === 'referralCard' && (
          <ReferralInvite imageUri={imageUri} productCode={productCode} productType={productType} />
        )}
      </ScrollView>
    </ClosableSheet>
  );
});

/**
 * The fragment makes the separator a sibling of the titles, so the scroll content's gap falls
 * between them. The inner view keeps the title and the subheader together without that gap.
 */
function Heading({ title, subHeader }: { title: string; subHeader: string }) {
  return (
    <>
      <View>
        <Text
          role="heading"
          defaultStyle={TextStyles.Paragraph.Semibold.S}
          style={styles.centredText}
        >
          {title}
        </Text>
        {subHeader !== '' && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.centredText}>
            {subHeader}
          </Text>
        )}
      </View>
      <StarSeparator />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S6, paddingHorizontal: Space.S7 },
  icon: { alignSelf: 'center', width: 58, height: 58 },
  centredText: { textAlign: 'center' },
});
