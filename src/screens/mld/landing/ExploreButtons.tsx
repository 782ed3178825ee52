/*
 * Renders an Invest Now button that opens the debenture of ACCELERATOR_CODE, whichever one the
 * page was opened for.
 */
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { legacyColors } from '@/theme/palette';
import { ACCELERATOR_CODE } from '../variant';
import { useOpenMld } from './useOpenMld';

export function ExploreButtons() {
  // The hook has to run during render; the function it returns is called on the press.
  const openMld = useOpenMld();
  return (
    <RegularButton
      size="M"
      label="Invest Now"
      width="60%"
      buttonStyle={styles.button}
      onPress={() => openMld(ACCELERATOR_CODE)}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', backgroundColor: legacyColors.secondary },
});
