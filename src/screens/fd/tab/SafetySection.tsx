import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { openPartner } from '@/components/fd/openPartner';
import { ASSET_HOST } from '@/settings/company';
import { GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { PrimaryButton } from './PrimaryButton';
import { scaledWidth, styles as shared } from './styles';

/** Deposit insurance and regulation details. */
export function SafetySection({ fdLoader }: { fdLoader: boolean }) {
  if (fdLoader) {
    return <SkeletonLoader width="90%" height={250} borderRadius={8} alignSelf="center" />;
  }
  return (
    <View style={[shared.card, shared.margins, styles.card]}>
      <View style={styles.head}>
        <Text style={shared.title}>{'Are FDs with Small Finance\nBanks & NBFCs Safe?'}</Text>
        <Picture uri={`${ASSET_HOST}app/images/fd/digcc-safety.png`} style={styles.insurance} />
      </View>
      <View style={styles.ruled}>
        <Fact lead="Small Finance Bank FDs are insured by" fact="DICGC for up to ₹5 Lakh" />
      </View>
      <View style={styles.ruled}>
        <Picture uri={`${ASSET_HOST}app/images/icons/rbi.png`} alt="RBI" style={styles.regulator} />
      </View>
      <Fact lead="Small Finance Bank & NBFC FDs" fact="are regulated by the RBI" />
      <PrimaryButton label="Book FD Now" onPress={() => openPartner()} />
    </View>
  );
}

function Fact({ lead, fact }: { lead: string; fact: string }) {
  return (
    <View>
      <Text style={[shared.bodyText, styles.centred]}>{lead}</Text>
      <Text style={[shared.boldText, styles.centred]}>{fact}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 24 },
  head: { gap: 16 },
  insurance: { width: '100%', height: 100 },
  ruled: {
    alignItems: 'center',
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: GlobalColors.strokeDefault,
  },
  regulator: { width: scaledWidth(154), height: scaledWidth(54) },
  centred: { textAlign: 'center' },
});
