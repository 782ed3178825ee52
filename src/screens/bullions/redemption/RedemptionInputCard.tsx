import { StyleSheet, View } from 'react-native';
import { metalOf } from '@/components/bullions/metals';
import { Picture } from '@/components/common/Picture';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { Checkbox } from '@/components/common/selection/Checkbox';
import { Touchable } from '@/components/common/Touchable';
import { Figure } from '@/components/common/text/Figure';
import { loadAccount } from '@/store/bullions/account';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber } from '@/utils/figures';
import { capitalize } from '@/utils/text';
import { LivePriceStrip } from '../parts/LivePriceStrip';
import { GRAM_DECIMALS } from '../parts/normalizeInput';
import { QuantityFields } from '../parts/QuantityFields';
import type { useSaleEntry } from './useSaleEntry';

interface Props {
  mode: 'sell' | 'redeem';
  entry: ReturnType<typeof useSaleEntry>;
  isLocked?: boolean;
}

/** What the user holds, and how much of it to sell or to have delivered. */
export function RedemptionInputCard({ mode, entry, isLocked = false }: Props) {
  const { theme } = useTheme();
  const { productCode, productName } = useAppSelector(selectActiveProduct);
  const { background, stripBackground, logo } = metalOf(productCode);
  const { held, sellsAll } = entry;
  if (held === undefined) return <UnknownHolding />;

  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
      <View style={[styles.holding, { backgroundColor: background }]}>
        <Figure
          label="You have"
          value={`${formatNumber(held, { decimals: GRAM_DECIMALS })} gm ${productName}`}
          valueStyle={TextStyles.Title.XS}
          style={styles.texts}
        />
        <Picture uri={logo} style={styles.logo} />
      </View>
      <View style={[styles.strip, { backgroundColor: stripBackground }]}>
        <SellPrice productCode={productCode} mode={mode} />
      </View>
      <View style={styles.entry}>
        <Text defaultStyle={TextStyles.Paragraph.Regular.M} color="mid">
          {`How much would you like to ${mode}?\u00a0`}
          <Text color="dim">*</Text>
        </Text>
        <QuantityFields
          {...entry.fields}
          isLocked={isLocked || sellsAll}
          isDimmed={isLocked || sellsAll}
          onChange={entry.setTyped}
        />
        {!!held && !isLocked && (
          <Touchable
            role="checkbox"
            aria-checked={sellsAll}
            onPress={() => entry.setAll(!sellsAll)}
            style={styles.all}
          >
            <Checkbox status={sellsAll ? 'active' : 'inactive'} />
            <Text defaultStyle={TextStyles.Paragraph.Regular.M} color="mid" style={styles.texts}>
              {`${capitalize(mode)} all my ${productName}`}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/** Without the holding, more could be entered than there is. */
function UnknownHolding() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(
    ({ bullions }) => bullions.isFetchingPortfolio || bullions.portfolioIssue === 'outdated',
  );
  return isLoading ? <LoadingView /> : <FailedView onRetry={() => dispatch(loadAccount())} />;
}

function SellPrice({ productCode, mode }: { productCode: string; mode: string }) {
  const isLoading = useAppSelector(
    ({ bullions }) =>
      bullions.isFetchingPrice.SELL[productCode] === true &&
      bullions.livePrice.SELL[productCode] === undefined,
  );
  return <LivePriceStrip small mode={mode} loading={isLoading} />;
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: Radius.XL },
  holding: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S7,
    paddingVertical: Space.S7,
    paddingHorizontal: Space.S6,
  },
  texts: { flex: 1, gap: Space.S3 },
  logo: { width: 75, height: 75 },
  strip: { padding: Space.S6 },
  entry: { gap: Space.S7, paddingVertical: Space.S7, paddingHorizontal: Space.S6 },
  all: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
});
