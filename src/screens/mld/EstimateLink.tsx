import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Touchable } from '@/components/common/Touchable';
import Colors from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';
import { EstimateMldReturnModal } from './estimator/EstimateMldReturnModal';

/** The link to the return estimator, with the estimator itself. */
export function EstimateLink({ asset }: { asset: AssetRecord }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable hitSlop={12} onPress={() => setIsOpen(true)} style={styles.link}>
        <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.text}>
          Estimate Your Returns
        </Text>
      </Touchable>
      <EstimateMldReturnModal asset={asset} showModal={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  text: { color: Colors.secondary, textDecorationLine: 'underline' },
});
