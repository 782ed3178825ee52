/*
 * Shows a spinner and a message over the whole screen for as long as the parent says so. It has no
 * close button and passes no back handler, so the parent must clear `isOpen` on failure as well as
 * on success.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Layer } from '../sheets/Layer';

/**
 * Names the layer and is also the visible text.
 */
const MESSAGE = 'Checking your signature';

/** Covers the page between the signing page and the payment: leaving it then would strand the order. */
export function SignatureCheck({ isOpen }: { isOpen: boolean }) {
  const { theme } = useTheme();
  return (
    <Layer isOpen={isOpen} label={MESSAGE}>
      <View style={[styles.cover, { backgroundColor: Color.Canvas.alternate[theme] }]}>
        <ActivityIndicator size="large" color={Color.Icon.brand.primary[theme]} />
        <Text role="status" defaultStyle={TextStyles.Paragraph.Regular.S}>
          {MESSAGE}
        </Text>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space.S7 },
});
