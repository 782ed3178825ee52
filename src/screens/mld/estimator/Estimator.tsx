import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import { DashLine } from '@/components/common/text/DashLine';
import { Space } from '@/theme/tokens';
import { formatPercent } from '@/utils/figures';
import { FACE_VALUE_NOTE, figuresOf } from '../figures';
import { isAccelerator } from '../variant';
import { AMOUNTS } from './amounts';
import { EstimateRow, SliderRow } from './EstimateRow';
import { estimate } from './estimate';

const ACCELERATOR_LEVEL = 22154.85;
const BALANCED_LEVEL = 19253.8;

// Balanced debentures have other dates.
const INITIAL_LEVEL_INFO =
  "Initial Level: Average of Nifty 50 Index levels on 29th Feb'24 & 28th Mar'24";
const ENDING_LEVEL_INFO =
  "Final Level: The Final fixing level would be the average of Nifty 50 Index levels on 29th Jan'26 & 26th Feb'26";

export interface Assumptions {
  initialLevel: number;
  /** In percent. */
  niftyReturn: number;
  /** Into `AMOUNTS`. */
  amountIndex: number;
}

export const defaultAssumptions = (asset?: AssetRecord): Assumptions => ({
  initialLevel: isAccelerator(asset) ? ACCELERATOR_LEVEL : BALANCED_LEVEL,
  niftyReturn: 20,
  amountIndex: 0,
});

interface Props {
  asset?: AssetRecord;
  assumptions: Assumptions;
  onChange(assumptions: Assumptions): void;
}

/** The sliders and the figures that follow them. */
export function Estimator({ asset, assumptions, onChange }: Props) {
  const { initialLevel, niftyReturn, amountIndex } = assumptions;
  const change = (changes: Partial<Assumptions>) => onChange({ ...assumptions, ...changes });
  const amount = AMOUNTS[amountIndex] ?? 0;
  const { endingLevel, maturityReturn, maturityValue } = estimate(
    { initialLevel, niftyReturn, amount },
    asset,
  );

  return (
    <View style={styles.rows}>
      <SliderRow
        label="Nifty Initial Level"
        text={String(initialLevel)}
        info={isAccelerator(asset) ? INITIAL_LEVEL_INFO : undefined}
        minimum={15000}
        maximum={35000}
        value={initialLevel}
        onChange={(level) => change({ initialLevel: level })}
      />
      <SliderRow
        label="Nifty Returns"
        text={formatPercent(niftyReturn)}
        minimum={-70}
        maximum={100}
        value={niftyReturn}
        onChange={(percent) => change({ niftyReturn: percent })}
      />
      <EstimateRow
        label="Nifty Ending Level"
        text={String(endingLevel)}
        info={isAccelerator(asset) ? ENDING_LEVEL_INFO : undefined}
      />
      <View style={styles.divider}>
        <DashLine />
      </View>
      <SliderRow
        label="My Investment Amount"
        text={formatMoney(amount)}
        minimum={0}
        maximum={AMOUNTS.length - 1}
        value={amountIndex}
        onChange={(index) => change({ amountIndex: index })}
      />
      <EstimateRow
        label="Returns on Maturity"
        text={formatPercent(maturityReturn)}
        info={`${FACE_VALUE_NOTE} Maturity Date: ${figuresOf(asset).maturity}`}
      />
      <EstimateRow label="My investment will become" text={formatMoney(maturityValue)} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Space.S5 },
  divider: { flexDirection: 'row', marginVertical: Space.S4 },
});
