import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

export function ReferralCard() {
  const navigation = useNavigation();
  return (
    <Touchable onPress={() => navigation.navigate('ReferralScreen')} style={styles.card}>
      <Picture uri={`${ASSET_HOST}app/images/webp/home/announce.webp`} style={styles.picture} />
      <TextComponent style={styles.title}>Refer & Rewards</TextComponent>
      <TextComponent style={styles.text}>
        {'Refer your friends to Parvel Money\nand earn unlimited rewards!'}
      </TextComponent>
      <View style={styles.chip}>
        <Icon name="star" size={15} color="white" />
        <TextComponent style={styles.chipLabel}>Refer a friend</TextComponent>
      </View>
    </Touchable>
  );
}

const PICTURE_SIZE = 130;

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#FFB8A0',
  },
  picture: {
    position: 'absolute',
    right: '5%',
    bottom: -10,
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
  },
  title: { fontSize: 18, fontWeight: '600' },
  // Wraps on narrow screens instead of running into the picture.
  text: { marginRight: PICTURE_SIZE, fontSize: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: legacyColors.secondary,
  },
  chipLabel: { fontSize: 12, fontWeight: '600', color: 'white' },
});
