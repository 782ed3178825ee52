import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  isBusy: boolean;
  requestIntent(): void;
}

const ILLUSTRATION = `${ASSET_HOST}app/images/unlisted-shares/character.png`;

export function ComingSoon({ isBusy, requestIntent }: Props) {
  return (
    <View style={styles.block}>
      <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.title}>
        Shares coming soon!!
      </Text>
      <Picture uri={ILLUSTRATION} style={styles.illustration} />
      <RegularButton
        size="M"
        label="Notify Me!"
        showActivityIndicator={isBusy}
        onPress={requestIntent}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Space.S7, paddingHorizontal: Space.S7, paddingVertical: Space.S9 },
  title: { textAlign: 'center' },
  illustration: { height: 160 },
});
