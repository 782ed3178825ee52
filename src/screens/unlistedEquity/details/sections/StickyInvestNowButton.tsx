import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { platformName } from '@/platform/platformName';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';

export interface ScrollPosition {
  offset: number;
  /** Where the invest panel ends in the page's content. */
  panelEnd: number;
}

interface Props {
  /** The bar listens by itself, so that scrolling doesn't redraw the page. */
  subscribe(listener: (position: ScrollPosition) => void): () => void;
  onPress(): void;
}

function isPastPanel({ offset, panelEnd }: ScrollPosition, wasPast: boolean): boolean {
  if (platformName === 'ios') return offset + 10 > panelEnd;
  return offset > 200 ? offset + 20 > panelEnd : wasPast;
}

/** Leads back to the invest panel once that has scrolled out of view. */
export function StickyInvestNowButton({ subscribe, onPress }: Props) {
  const { theme } = useTheme();
  const [isShown, setIsShown] = useState(false);
  useEffect(
    () => subscribe((position) => setIsShown((wasShown) => isPastPanel(position, wasShown))),
    [subscribe],
  );
  if (!isShown) return null;

  return (
    <View style={[styles.bar, { borderColor: Color.Stroke.default[theme] }]}>
      <RegularButton size="M" label="Invest now" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Space.S7,
    paddingTop: Space.S6,
    // iPhones leave room below it for the home indicator.
    paddingBottom: platformName === 'ios' ? Space.S3 : 15,
    borderTopWidth: 1,
  },
});
