/*
 * Draws a titled section whose background and title colour both follow from the design. The text
 * colours are exported because children are drawn straight on the band too and have to pick the
 * matching colour themselves; Band colours its title only.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontWeight, GlobalColors } from '@/theme/tokens';
import { Text, type TextColor } from '@/theme/typography';
import type { FdDesign } from './design';
import { styles as shared } from './styles';

const BLUE = GlobalColors['muted-blue'];
/**
 * Keep in step with BAND_TEXT: white text lies on BLUE[300] and black text on BLUE[50], whatever
 * the app theme is.
 */
const BACKGROUNDS = { tab: BLUE[300], page: BLUE[50] };

/** For text that stands directly on a band. */
export const BAND_TEXT: Readonly<Record<FdDesign, TextColor>> = {
  tab: 'static.always-white',
  page: 'static.always-black',
};

interface Props {
  design: FdDesign;
  title: string;
  isBold?: boolean;
  children: ReactNode;
}

/** A section on a coloured background, as wide as the page. */
export function Band({ design, title, isBold = false, children }: Props) {
  return (
    <View style={[shared.band, { backgroundColor: BACKGROUNDS[design] }]}>
      <Text
        role="heading"
        defaultStyle={shared.title}
        color={BAND_TEXT[design]}
        style={isBold && styles.bold}
      >
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: FontWeight.Bold } });
