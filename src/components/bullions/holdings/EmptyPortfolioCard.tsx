/*
 * Draws an invitation to invest in one metal, above a button that opens the bullion segment of the
 * home screen. The picture and the heading come from `metalOf`, and the product code travels to
 * the next screen through the store.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { setActiveProductCode } from '@/store/bullions/bullions';
import { useAppDispatch } from '@/store/store';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { metalOf } from '../metals';

/** Invites a user who holds none of a metal to invest in it. */
export function EmptyPortfolioCard({ productCode = 'XAU' }: { productCode?: string }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // For a code that `metalOf` doesn't know, both fields are undefined. The picture and the texts
  // are then left out, and the button alone remains.
  const { invitation, logo } = metalOf(productCode);

  const explore = () => {
    // Set before navigating, as the route parameters name only the segment and not the metal.
    dispatch(setActiveProductCode(productCode));
    navigation.navigate('HomeScreen', { segment: 'bullion' });
  };

  return (
    <View style={styles.card}>
      {invitation && (
        <>
          <Picture uri={logo} style={styles.logo} />
          <View style={styles.texts}>
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']} style={styles.centred}>
              {invitation}
            </Text>
            <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid" style={styles.centred}>
              Get started with just ₹10
            </Text>
          </View>
        </>
      )}
      <RegularButton size="M" label="Start exploring" onPress={explore} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Space.S7, paddingVertical: Space.S7 },
  logo: { width: 90, height: 90 },
  texts: { gap: Space.S3 },
  centred: { textAlign: 'center' },
});
