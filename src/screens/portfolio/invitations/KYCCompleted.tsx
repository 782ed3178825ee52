import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { UserStateRecord } from '@/api/userRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { GenericSignUp, type InvitationProps } from './invitations';
import { SuggestedShare } from './SuggestedShare';

interface Props extends InvitationProps {
  userState: UserStateRecord;
}

/** Suggests a share to a user who can invest. */
export function KYCCompleted({ userState: { stockData }, setActiveTab }: Props) {
  const navigation = useNavigation();
  const name = stockData?.company?.displayName;
  if (!name) return <GenericSignUp setActiveTab={setActiveTab} />;

  const { category = '', ISIN: isin = '', product: assetCode = '', price } = stockData;
  const openShare = () =>
    navigation.navigate('UnlistedEquityAssetDetailsScreen', { category, isin, assetCode });

  return (
    <View style={styles.column}>
      <SuggestedShare stock={stockData} onPress={openShare} />
      <View style={styles.texts}>
        <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
          {price?.price ? `Buy ${name} at just ${formatRupees(price.price)}` : `Buy ${name}`}
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.M} color="mid" style={styles.centred}>
          Offer available till stocks last
        </Text>
      </View>
      <RegularButton size="M" label="Expore this stock" onPress={openShare} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Space.S9, paddingVertical: Space.S7 },
  texts: { gap: Space.S4 },
  centred: { textAlign: 'center' },
});
