import { useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { BondsService } from '@/api/BondsService';
import logo from '@/assets/images/logo-stacked.png';
import { Picture } from '@/components/common/Picture';
import { Screen } from '@/components/common/Screen';
import { useRequest } from '@/hooks/useRequest';
import { logAndRethrow } from '@/http/logFailure';
import type { RouteOf } from '@/services/routeParams';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';

const STEPS = [1, 2, 3, 4, 5, 6];
const CURRENT_STEP = 4;

const fetchAsset = (product: string) =>
  BondsService.getBonds({ product })
    .then(({ data }) => data.data?.[0])
    .catch(logAndRethrow('GET Asset Details (Error):'));

/** A placeholder: bonds and debentures have no redemption flow yet. */
export function RedemptionScreen() {
  const assetCode = useRoute<RouteOf<'RedemptionScreen'>>().params?.assetCode;
  const { data: asset } = useRequest(fetchAsset, [assetCode], { enabled: Boolean(assetCode) });

  return (
    <Screen hasHeader style={styles.page}>
      <View style={styles.header}>
        <Image source={logo} resizeMode="contain" aria-hidden style={styles.logo} />
        {asset?.logoUrl ? (
          <>
            <View style={styles.divider} />
            <Picture uri={asset.logoUrl} alt={asset.displayName} style={styles.assetLogo} />
          </>
        ) : null}
      </View>
      <View
        accessible
        role="progressbar"
        aria-label={`Step ${CURRENT_STEP} of ${STEPS.length}`}
        style={styles.progress}
      >
        {STEPS.map((step) => (
          <Fragment key={step}>
            {step > 1 && <View style={[styles.line, step <= CURRENT_STEP && styles.reached]} />}
            <View style={[styles.dot, step <= CURRENT_STEP && styles.reached]} />
          </Fragment>
        ))}
      </View>
      <Text>Table</Text>
    </Screen>
  );
}

const GREY = GlobalColors['slate-gray'][200];

const styles = StyleSheet.create({
  page: { gap: Space.S9, padding: Space.S7 },
  header: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, maxWidth: 250 },
  logo: { width: 80, height: 30 },
  divider: { width: 1, height: 24, backgroundColor: GlobalColors.strokeLight },
  assetLogo: { width: 50, height: 25 },
  progress: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 14, height: 14, borderWidth: 1, borderColor: GREY, borderRadius: Radius.ROUND },
  line: { flex: 1, maxWidth: 44, height: 1, backgroundColor: GREY },
  reached: { borderColor: legacyColors.secondary, backgroundColor: legacyColors.secondary },
});
