import { StyleSheet } from 'react-native';
import { scaleFactor } from '@/constants/metrics';
import { useExpertCall } from '@/hooks/useExpertCall';
import { ASSET_DOMAIN } from '@/settings/company';
import { TextComponent } from '@/theme/TextComponent';
import { Picture } from '../Picture';
import { Touchable } from '../Touchable';

/** Opens the booking page for a call with an expert. */
export function ExpertConsultantHeader({ activeTab = '' }: { activeTab?: string }) {
  const bookCall = useExpertCall();
  const isAtEdge = activeTab === 'unlistedEquity' || activeTab === 'bonds';

  return (
    <Touchable onPress={bookCall} style={[styles.pill, { marginRight: isAtEdge ? 0 : 10 }]}>
      <Picture uri={`${ASSET_DOMAIN}app/images/webp/home/phone.webp`} style={styles.phone} />
      <TextComponent style={styles.label}>Ask an expert</TextComponent>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 18,
    borderWidth: 1,
    borderColor: 'rgba(14, 15, 23, 0.2)',
    borderRadius: 30,
  },
  phone: { width: 16 * scaleFactor, height: 16 * scaleFactor, marginTop: 1, marginRight: 10 },
  label: { fontSize: 14, fontWeight: '500', letterSpacing: 0.14 },
});
