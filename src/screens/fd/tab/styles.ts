import { StyleSheet } from 'react-native';
import { scaleFont, scaleHeight, scaleWidth } from '@/constants/metrics';
import { GlobalColors } from '@/theme/tokens';

// Sizes are designed for a large phone: they scale down with the window and system font, never up.
export const scaledWidth = (size: number) => Math.min(scaleWidth(size), size);
export const scaledHeight = (size: number) => Math.min(scaleHeight(size), size);
const font = (size: number) => Math.min(scaleFont(size), size);

export const ORANGE = GlobalColors['brand-orange'][500];
export const BAND_COLOR = GlobalColors['muted-blue'][300];

/** Shared by the FD tab and its sections. */
export const styles = StyleSheet.create({
  container: { flex: 1, gap: scaledHeight(32), backgroundColor: 'white' },
  contentContainer: { gap: scaledHeight(32) },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: font(24), fontWeight: '600', color: 'black', textAlign: 'center' },
  subtitle: { fontSize: font(18), fontWeight: '600', color: 'black' },
  bodyText: { fontSize: font(14), fontWeight: '400', color: 'black' },
  boldText: { fontSize: font(16), fontWeight: '600', color: 'black' },
  /** A full-width section with its own background. */
  band: {
    gap: scaledHeight(24),
    paddingVertical: scaledHeight(32),
    paddingHorizontal: scaledWidth(16),
  },
  card: {
    padding: scaledWidth(16),
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: scaledWidth(8),
    backgroundColor: 'white',
  },
  primaryButton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaledWidth(8),
    minHeight: 48,
    paddingVertical: scaledHeight(8),
    paddingHorizontal: scaledWidth(24),
    borderRadius: scaledWidth(100),
    backgroundColor: ORANGE,
  },
  primaryButtonText: { fontSize: font(16), fontWeight: '600', color: 'white' },
  image: { width: '100%', borderRadius: scaledWidth(8) },
  margins: { marginHorizontal: scaledWidth(16) },
});
