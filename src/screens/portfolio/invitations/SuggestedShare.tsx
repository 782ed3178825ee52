import { StyleSheet, View } from 'react-native';
import type { UserStateRecord } from '@/api/userRecords';
import { Badge } from '@/components/common/Badge';
import { IconButton } from '@/components/common/buttons/IconButton';
import { Picture } from '@/components/common/Picture';
import { ShortText } from '@/components/common/text/ShortText';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';

const NAME_LENGTH = 10;

interface Props {
  stock: NonNullable<UserStateRecord['stockData']>;
  onPress(): void;
}

/** A suggested share, drawn as the top card of a stack. */
export function SuggestedShare({ stock: { company, price, minUnits }, onPress }: Props) {
  const { theme } = useTheme();
  const frame = { backgroundColor: Color.Fill.brand['primary-light'][theme] };
  return (
    <View style={styles.stack}>
      <View style={[styles.card, styles.frame, frame, styles.left]} />
      <View style={[styles.card, styles.frame, frame, styles.right]} />
      <View style={[styles.card, styles.top, { backgroundColor: Color.Fill.default[theme] }]}>
        <Picture uri={company?.logoUrl} style={styles.logo} />
        <View style={styles.texts}>
          <ShortText
            role="heading"
            length={NAME_LENGTH}
            defaultStyle={TextStyles.Paragraph.Semibold.M}
          >
            {company?.displayName ?? MISSING}
          </ShortText>
          {!!price?.price && (
            <Text defaultStyle={TextStyles.Paragraph.Semibold.M}>{formatRupees(price.price)}</Text>
          )}
          {!!minUnits && (
            <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
              {`${minUnits} ${minUnits > 1 ? 'shares' : 'share'} min`}
            </Text>
          )}
        </View>
        <IconButton
          size="S"
          style="secondary"
          icon="arrow-narrow-right"
          isRepeated // of the button below the card
          onPress={onPress}
        />
      </View>
      <Badge
        size="S"
        style="outline"
        variant="success"
        label="Sale"
        badgeStyle={[styles.tag, { backgroundColor: Color.Fill.default[theme] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { padding: Space.S7 },
  card: { width: 165, height: 239, borderRadius: Radius.XL },
  frame: { position: 'absolute', top: Space.S7, left: Space.S7 },
  left: { transform: [{ rotate: '-6deg' }] },
  right: { transform: [{ rotate: '6deg' }] },
  top: {
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Space.S7,
    paddingTop: Space.S11,
    boxShadow: '0 4px 16px rgba(14, 15, 23, 0.12)',
  },
  logo: { width: 56, height: 56 },
  texts: { alignItems: 'center', gap: Space.S3 },
  tag: { position: 'absolute', top: Space.S5, left: Space.S5 },
});
