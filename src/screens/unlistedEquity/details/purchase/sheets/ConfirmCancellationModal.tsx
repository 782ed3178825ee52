import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Svg } from '@/components/common/Svg';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { fitLineBreaks } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  isVisible: boolean;
  investButtonAction(): void;
  onClose(): void;
}

export function ConfirmCancellationModal({ isVisible, investButtonAction, onClose }: Props) {
  const { theme } = useTheme();
  return (
    <ClosableSheet
      isOpen={isVisible}
      label="Pending transactions cancelled"
      onClose={onClose}
      style={styles.content}
    >
      <View style={styles.message}>
        <Svg icon="check-circle" size={62} stroke={Color.Icon.validation.success[theme]} />
        <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
          {fitLineBreaks('All your pending transactions\nhave been successfully\ncancelled')}
        </Text>
      </View>
      <RegularButton size="M" label="Invest now" onPress={investButtonAction} />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S9, paddingHorizontal: Space.S7 },
  message: { alignItems: 'center', gap: Space.S7 },
  title: { textAlign: 'center' },
});
