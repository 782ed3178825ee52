import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { fitLineBreaks } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** A file of the asset host's folder for the home screen. */
  image: string;
  title: string;
  text: string;
  label: string;
  onPress(): void;
}

/** Stands where a user has nothing to show yet, and leads to the next step. */
export function Invitation({ image, title, text, label, onPress }: Props) {
  return (
    <View style={styles.column}>
      <Picture uri={`${ASSET_HOST}app/images/webp/home/${image}`} style={styles.image} />
      <View style={styles.texts}>
        <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
          {title}
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.M} color="mid" style={styles.centred}>
          {fitLineBreaks(text)}
        </Text>
      </View>
      <RegularButton size="M" label={label} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Space.S9, paddingVertical: Space.S7 },
  image: { width: 180, height: 174 },
  texts: { gap: Space.S4 },
  centred: { textAlign: 'center' },
});
