/*
 * Shows the promoted deposit's picture and opens the partner at that product. What appears is
 * decided by remote config alone, so the banner takes no props.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { scaledHeight } from './styles';

/** Banner for the deposit promoted in remote config, if any. */
export function PriorityBanner() {
  const promoted = useRemoteConfig('fdPriorityProduct');
  // Missing config or fields become empty strings. No image hides the banner; an image without a
  // product code still shows, but cannot be pressed.
  const { image = '', productCode: product = '' } = promoted ?? {};
  if (image === '') return null;
  return (
    <Touchable
      aria-label="Our offer of the month"
      disabled={product === ''}
      onPress={() => openPartner(`?fsiList=${product}&source=DEEPLINK`)}
    >
      <Picture uri={image} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: scaledHeight(450) } });
