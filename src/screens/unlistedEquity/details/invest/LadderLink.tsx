import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import { Touchable } from '@/components/common/Touchable';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { lowestRate } from './investRules';
import { StaggeredPriceModal } from './StaggeredPriceModal';

interface Props {
  quote: UnlistedPriceQuote;
  onOpen(): void;
}

/** Names the lowest volume price and opens the whole ladder. */
export function LadderLink({ quote, onOpen }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const rate = lowestRate(quote);
  if (!rate) return null;

  function open() {
    onOpen();
    setIsOpen(true);
  }
  return (
    <>
      <Touchable onPress={open} style={styles.link}>
        <Text defaultStyle={TextStyles.Compact.Medium.XS} color="brand.primary" style={styles.text}>
          Grab this opportunity at {formatRupees(rate, { style: 'plain' })}
        </Text>
      </Touchable>
      <StaggeredPriceModal
        isVisible={isOpen}
        setStaggeredPriceModalVisible={setIsOpen}
        staggeredPrice={quote.benefits?.staggeredPrice}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The padding enlarges the touch area into the gaps around it.
  link: {
    alignSelf: 'flex-end',
    marginTop: -Space.S6,
    marginBottom: -Space.S7,
    paddingTop: Space.S6,
    paddingBottom: Space.S7,
  },
  text: { textDecorationLine: 'underline' },
});
