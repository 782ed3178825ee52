/*
 * Gives the product cards of the home page a common frame: a pressable box with a logo, the
 * caller's content and an arrow in a corner. The caller supplies the press handler and the
 * children; the tile only adds theme colours and the look of external targets. It holds no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowCircle } from '@/components/common/ArrowCircle';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { isEnlarged } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  logoUrl?: string;
  /** Overlaps the top border. */
  tag?: string;
  /** The press leads to the sister platform. */
  isExternal?: boolean;
  /**
   * Runs for a press anywhere on the tile, as the arrow has no handler of its own.
   */
  onPress(): void;
  children: ReactNode;
}

/** A product tile on the home page, two per row. */
export function AssetTile({ logoUrl, tag = '', isExternal = false, onPress, children }: Props) {
  // Colours depend on the theme and are therefore set at render time, while the fixed measures
  // stay in the style sheet.
  const { theme } = useTheme();
  // Later styles win, so `external` replaces the top padding of `tile`. The same flag also selects
  // the arrow's direction.
  return (
    <Touchable
      onPress={onPress}
      style={[
        styles.tile,
        isExternal && styles.external,
        { borderColor: Color.Stroke.default[theme], backgroundColor: Color.Fill.default[theme] },
      ]}
    >
      {tag !== '' && (
        <View style={styles.tag}>
          <Text defaultStyle={TextStyles.Compact.Medium['2XS']} color="brand.primary">
            {tag}
          </Text>
        </View>
      )}
      <Picture uri={logoUrl} style={styles.logo} />
      {children}
      <View style={styles.arrow}>
        <ArrowCircle isExternal={isExternal} />
      </View>
    </Touchable>
  );
}

/**
 * Two tiles of 48% fit in a row and leave 4% between them, so a wider tile would break the two
 * columns. Tag and arrow are positioned absolutely and take no room from the content, which can
 * therefore run beneath the arrow. `isEnlarged` is read once, when the module loads.
 */
const styles = StyleSheet.create({
  tile: {
    width: '48%',
    padding: Space.S6,
    paddingTop: Space.S8,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  external: { paddingTop: Space.S6 },
  tag: {
    position: 'absolute',
    top: -10,
    left: Space.S6,
    paddingVertical: 3,
    paddingHorizontal: Space.S5,
    borderRadius: Radius.XS,
    backgroundColor: GlobalColors['brand-orange'][50],
  },
  logo: { width: 56, height: 56, marginBottom: Space.S6 },
  arrow: {
    position: 'absolute',
    right: Space.S6,
    // On an enlarged display the figures need the whole width of the last line.
    ...(isEnlarged ? { top: Space.S6 } : { bottom: Space.S6 }),
  },
});
