import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  heading: string;
  buttonLabel: string;
  link: string;
  onShare(): void;
  /** Replaces the brand's orange. */
  buttonColor?: string;
}

/** The user's personal link, with a button that shares it. */
export const ShareLink = ({ heading, buttonLabel, link, onShare, buttonColor }: Props) => (
  <View style={styles.block}>
    <Text role="heading" defaultStyle={TextStyles.Compact.Medium.S}>
      {heading}
    </Text>
    <View style={styles.row}>
      <Text
        numberOfLines={1}
        defaultStyle={TextStyles.Compact.Regular.S}
        color="mid"
        style={styles.link}
      >
        {link}
      </Text>
      <RegularButton
        size="M"
        label={buttonLabel}
        onPress={onShare}
        buttonStyle={buttonColor !== undefined && { backgroundColor: buttonColor }}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: Space.S5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  link: { flex: 1 },
});
