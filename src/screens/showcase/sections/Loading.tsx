/*
 * Shows skeleton loaders and progress bars in labelled cases, with fixed props for all but the
 * last bar. That bar reads its percentage from local state, which the button beside it raises, so
 * the change from one value to the next can be watched on the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ProgressBar } from '@/components/common/loading/ProgressBar';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Space } from '@/theme/tokens';
import { Case } from '../Case';

export default function Loading() {
  // The button adds 20 and takes the remainder of 120, so the value stays within the bar's scale
  // and 100 is still reached: 40, 60, 80, 100, then 120 % 120 = 0, then 20. A remainder of 100
  // would turn 80 + 20 into 0 and skip the full bar.
  const [sold, setSold] = useState(40);
  // A borderRadius of 36 is half of the 72 side, which makes the first tile a circle.
  return (
    <>
      <Case name="SkeletonLoader: lines of text">
        <SkeletonLoader width="60%" height={24} borderRadius={8} />
        <SkeletonLoader width="100%" height={16} borderRadius={8} />
        <SkeletonLoader width="85%" height={16} borderRadius={8} />
      </Case>
      <Case name="SkeletonLoader: tiles and a card">
        <View style={styles.tiles}>
          <SkeletonLoader width={72} height={72} borderRadius={36} />
          <SkeletonLoader width={72} height={72} borderRadius={16} />
          <SkeletonLoader width={72} height={72} borderRadius={16} />
        </View>
        <SkeletonLoader width="100%" height={160} borderRadius={16} />
      </Case>
      <Case name="ProgressBar: a part, a fraction, all">
        <ProgressBar percentage="45" assetType="bonds" />
        <ProgressBar percentage={12.5} />
        <ProgressBar percentage={100} />
      </Case>
      <Case name="ProgressBar: public issues">
        <ProgressBar percentage={62.75} assetType="ipo" />
        <ProgressBar percentage={100} assetType="ipo" />
      </Case>
      <Case name="ProgressBar: moves to a new value">
        <ProgressBar percentage={sold} />
        <RegularButton
          size="S"
          style="secondary"
          label="Sell 20% more"
          onPress={() => setSold((now) => (now + 20) % 120)}
        />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', gap: Space.S6 } });
