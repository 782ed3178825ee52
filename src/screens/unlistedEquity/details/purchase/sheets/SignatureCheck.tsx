import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Layer } from '@/components/common/sheets/Layer';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const MESSAGE = 'Checking your signature';

/** Covers the page between the signing page and the payment screen. */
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
