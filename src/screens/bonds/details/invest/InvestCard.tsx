import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import type { Draft } from '@/components/bonds/invest/investStep';
import { logBondEvent } from '@/components/bonds/logBondEvent';
import { SectionCard, SectionTitle } from '@/components/bonds/SectionCard';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UnitsStepper } from '@/components/common/inputs/UnitsStepper';
import type { UserStateName } from '@/constants/userStates';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ProgressBar } from '../sections/ProgressBar';
import { Amounts } from './Amounts';
import * as rules from './investRules';
import { PriceLines } from './PriceLines';
import { useBondPrice } from './useBondPrice';

interface Props {
  bond: AssetRecord;
  userState: UserStateName | '';
  /** Such as "0.5%"; given only if the user qualifies for it. */
  newUserOffer?: string;
  /** The user's state is loading, or a purchase is under way. */
  isBusy: boolean;
  /** False if the user's details could not be loaded. */
  isUserKnown: boolean;
  /** That one comes first. */
  hasOpenOrder: boolean;
  onPress(draft: Draft): void;
}

/** Holds the units, so that a keystroke redraws nothing outside it. */
export function InvestCard({
  bond,
  userState,
  newUserOffer,
  isBusy,
  isUserKnown,
  hasOpenOrder,
  onPress,
}: Props) {
  const [units, setUnits] = useState(rules.minUnitsOf(bond));
  const { bondPrice: price, quote, priceError, isPriceLoading } = useBondPrice(bond.product, units);
  const selection = { bond, units, price, priceError };
  const fewer = rules.fewerUnits(units, bond);
  const label = rules.investButtonName(userState);
  const isWrong = rules.isBelowMinimum(selection) || priceError !== undefined;
  const hint = units === 0 ? 'Please enter units' : (priceError ?? 'Enter Units');
  useAnnouncement(isWrong ? hint : '');

  // Read at the press, so that a keystroke needn't redraw the button.
  const draft = useRef<Draft>({ units });
  useLayoutEffect(() => {
    draft.current = { units, price: quote };
  });

  function addUnits() {
    setUnits(rules.moreUnits(units, bond));
    logBondEvent('units_added', bond);
  }

  return (
    <SectionCard style={styles.card}>
      <ProgressBar percentage={bond.soldOutTxt} />
      <View style={styles.content}>
        <SectionTitle title="Invest Now" />
        <PriceLines ytm={price?.ytm} unitPrice={price?.Price} />
        <View style={styles.units}>
          <UnitsStepper
            value={String(units)}
            onChangeText={(text) => setUnits(rules.typedUnits(text))}
            onFewer={isPriceLoading || fewer === units ? undefined : () => setUnits(fewer)}
            onMore={isPriceLoading ? undefined : addUnits}
          />
          <Text
            aria-live="polite"
            defaultStyle={TextStyles.Compact.Regular.XS}
            color="validation.error"
            style={[styles.hint, !isWrong && styles.calm]}
          >
            {hint}
          </Text>
        </View>
        <Amounts
          selection={selection}
          isOutdated={isPriceLoading}
          offerBenefit={rules.offerBenefit(newUserOffer, price)}
        />
        <RegularButton
          size="M"
          style={hasOpenOrder ? 'secondary' : 'primary'}
          label={isBusy ? '' : label}
          aria-label={label}
          showActivityIndicator={isBusy}
          disabled={isBusy || !isUserKnown || rules.isButtonDisabled(userState, selection)}
          onPress={() => onPress(draft.current)}
        />
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0, overflow: 'hidden' },
  content: { gap: Space.S6, padding: Space.S7 },
  units: { alignItems: 'center', gap: Space.S4 },
  hint: { textAlign: 'center' },
  calm: { color: legacyColors.secondary },
});
