import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UnitsStepper } from '@/components/common/inputs/UnitsStepper';
import { Touchable } from '@/components/common/Touchable';
import { AlertText } from '@/components/common/text/AlertText';
import { FigureRow } from '@/components/common/text/FigureRow';
import { openUrl } from '@/platform/links';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { logAssetEvent } from '../assetEvents';
import type { AssetDetails } from '../useAssetDetails';
import { amountRows, investLabel, settlementText } from './investRules';
import { LadderLink } from './LadderLink';
import { PriceHeader } from './PriceHeader';
import { fewerUnits, moreUnits, typedUnits, type Units, unitsError } from './units';

interface Props {
  details: AssetDetails;
  asset: UnlistedEquityAsset;
  units: Units;
  setUnits(units: Units): void;
  /** The last one received, which may be for other units. */
  quote: UnlistedPriceQuote;
  quoteState: 'current' | 'loading' | 'outdated';
  isBusy: boolean;
  /** That one comes first. */
  hasOpenOrder: boolean;
  investNow(): void;
}

export function InvestForm(props: Props) {
  const { details, asset, units, setUnits, quote, quoteState, isBusy, hasOpenOrder, investNow } =
    props;
  const { theme } = useTheme();
  const price = formatRupees(quote.unitPrice || undefined);
  const error = unitsError(units, asset);
  const label = investLabel(details.userState);
  const { title: disclaimer, link } = asset.ccpsDisclaimer ?? {};
  const group = [styles.group, { borderColor: Color.Stroke.default[theme] }];
  const logLadder = () =>
    logAssetEvent('US_Asset_Page_StaggeredLink_Product_Code', asset, { suffix: details.assetCode });

  const stepTo = (next: Units) => (next === undefined ? undefined : () => setUnits(next));
  return (
    <View style={styles.form}>
      <PriceHeader asset={asset} price={price} priceChange={details.priceChange} />
      <View style={group}>
        <FigureRow label="Price per Unit" value={price} />
        <FigureRow label="Minimum number of Units" value={String(asset.minUnits ?? 1)} />
        {asset.settlementDays?.isShow && (
          <FigureRow
            label="Settlement Date"
            value={settlementText(asset)}
            info="For NEFT Payment mode, the exact settlement date may vary."
          />
        )}
        <View style={styles.units}>
          <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.label}>
            Enter Units
          </Text>
          <UnitsStepper
            value={String(units ?? '')}
            onChangeText={(text) => setUnits(typedUnits(text, asset))}
            onFewer={stepTo(fewerUnits(units, asset))}
            onMore={stepTo(moreUnits(units, asset))}
          />
        </View>
        <LadderLink quote={quote} onOpen={logLadder} />
        {error && quoteState !== 'loading' && (
          <AlertText
            defaultStyle={TextStyles.Compact.Regular.XS}
            color="validation.error"
            style={styles.error}
          >
            {error}
          </AlertText>
        )}
      </View>
      <View style={[group, quoteState !== 'current' && styles.outdated]}>
        {amountRows(quote).map((row) => (
          <FigureRow key={row.label} {...row} />
        ))}
      </View>
      <RegularButton
        size="L"
        style={hasOpenOrder ? 'secondary' : 'primary'}
        label={label}
        disabled={!asset.enableInvestButton || label === 'KYC under process' || Boolean(error)}
        showActivityIndicator={isBusy}
        onPress={investNow}
      />
      {!!disclaimer && (
        <Touchable role="link" onPress={() => link && openUrl(link).catch(() => {})}>
          <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.disclaimer}>
            {disclaimer}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: Space.S7, padding: Space.S7 },
  group: { gap: Space.S6, paddingTop: Space.S7, borderTopWidth: 1 },
  units: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S6,
  },
  label: { flexShrink: 0 },
  error: { textAlign: 'right' },
  outdated: { opacity: 0.4 },
  disclaimer: { textAlign: 'center', textDecorationLine: 'underline' },
});
