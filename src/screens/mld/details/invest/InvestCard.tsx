import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BondsService } from '@/api/BondsService';
import type { AssetRecord } from '@/api/bondRecords';
import { logged } from '@/components/bonds/assetRequests';
import { formatMoney } from '@/components/bonds/formatMoney';
import { SectionCard, SectionTitle } from '@/components/bonds/SectionCard';
import { SoldBar } from '@/components/bonds/sections/SoldBar';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UnitsStepper } from '@/components/common/inputs/UnitsStepper';
import { Picture } from '@/components/common/Picture';
import { FigureRow } from '@/components/common/text/FigureRow';
import type { UserStateName } from '@/constants/userStates';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useQuote } from '@/hooks/useQuote';
import { requireSuccess } from '@/http/requireSuccess';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { digitsOnly } from '@/utils/masks';
import { EstimateLink } from '../../EstimateLink';
import { investButtonName, isInvestButtonDisabled, offerOf, showsStartDate } from './investRules';
import { OfferRow } from './OfferRow';

export interface InvestCardHandle {
  reloadPrice(): void;
}

interface Props {
  ref: Ref<InvestCardHandle>;
  asset: AssetRecord;
  userState: UserStateName | '';
  isUserLoading: boolean;
  isBuying: boolean;
  /** That one comes first. */
  hasOpenOrder: boolean;
  onPress(units: number): void;
}

const PRICE_INFO =
  'Face Value: ₹ 1,00,000/unit\nClean Price: ₹ 1,00,000/unit\nDirty Price: ₹ 1,00,000/unit';

async function getAssetPrice(product: string, units: number) {
  const request = BondsService.getAssetPrice({ product, params: { product, units } });
  return (await logged('GET Asset Price (Error):', requireSuccess(request))).data;
}

/** Holds the units, so that a keystroke redraws nothing outside it. */
export function InvestCard({
  ref,
  asset,
  userState,
  isUserLoading,
  isBuying,
  hasOpenOrder,
  onPress,
}: Props) {
  const [units, setUnits] = useState(1);
  useAnnouncement(units > 0 ? '' : 'Please enter units');
  const { quote, lastQuote, reload } = useQuote(getAssetPrice, asset.product, units, {
    debounceMs: 0,
  });
  useImperativeHandle(ref, () => ({ reloadPrice: reload }));

  const { Price, userAmount, referralBenefits } = lastQuote ?? {};
  const offer = offerOf(userState, referralBenefits);
  const label = investButtonName(userState);
  const isBusy = isUserLoading || isBuying;

  return (
    <SectionCard style={styles.card}>
      <SoldBar percentage={asset.soldOutTxt} verb="Sold Out" />
      <View style={styles.content}>
        <SectionTitle title="Invest Now" />
        <FigureRow
          label="Current Price"
          value={Price ? `${formatMoney(Price)}/unit` : 'NA'}
          info={PRICE_INFO}
        />
        <View style={styles.units}>
          <UnitsStepper
            value={String(units)}
            onChangeText={(text) => setUnits(Number(digitsOnly(text)))}
            onFewer={units > 1 ? () => setUnits((last) => Math.max(last - 1, 1)) : undefined}
            onMore={() => setUnits((last) => last + 1)}
          />
          <Text
            defaultStyle={TextStyles.Compact.Regular.XS}
            color="validation.error"
            style={units > 0 && styles.calm}
          >
            Please enter units
          </Text>
        </View>
        <View style={[styles.amounts, !quote && styles.outdated]}>
          <FigureRow
            label="Total Investment Amount"
            value={userAmount ? formatMoney(userAmount) : '0'}
            isTotal
          />
          {offer && <OfferRow {...offer} />}
        </View>
        <EstimateLink asset={asset} />
        <RegularButton
          size="M"
          style={hasOpenOrder ? 'secondary' : 'primary'}
          label={isBusy ? '' : label}
          aria-label={label}
          showActivityIndicator={isBusy}
          disabled={isBuying || isInvestButtonDisabled(userState, asset, units)}
          onPress={() => onPress(units)}
        />
        {showsStartDate(asset) && <StartDate />}
      </View>
    </SectionCard>
  );
}

function StartDate() {
  return (
    <View style={styles.startDate}>
      <Picture uri={`${ASSET_HOST}images/png/calendar.png`} style={styles.calendar} />
      <Text defaultStyle={TextStyles.Compact.Medium.XS}> Invest Starts on 7th Feb 2024</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0, overflow: 'hidden' },
  content: { gap: Space.S7, padding: Space.S7 },
  units: { alignItems: 'center', gap: Space.S4 },
  calm: { color: legacyColors.secondary },
  amounts: { gap: Space.S6 },
  outdated: { opacity: 0.5 },
  startDate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  calendar: { width: 16, height: 16 },
});
