import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** What older KYC records hold in place of a bank's name. */
const PLACEHOLDER_NAMES = ['na', '--', 'null', 'undefined'];

const maskAccountNumber = (number: string) => number.slice(-4).padStart(number.length, 'X');

interface Props {
  accountNumber?: string;
  bankName?: string;
}

/** The bank account that the payment must come from. */
export function RegisteredAccount({ accountNumber = '', bankName }: Props) {
  const { theme } = useTheme();
  return (
    <>
      <View style={styles.group}>
        <View style={styles.heading}>
          <Icon name="information-outline" size={20} color={Color.Icon.default[theme]} />
          <Text defaultStyle={TextStyles.Compact.Semibold.M} style={styles.headingText}>
            Important details regarding payment
          </Text>
        </View>
        <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid">
          Please make sure payment is made through account which is registered with us during KYC
          completion
        </Text>
      </View>
      <View style={styles.group}>
        <Text defaultStyle={TextStyles.Compact.Semibold.M}>
          Bank account number registered with us
        </Text>
        <View style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
          <Text defaultStyle={TextStyles.Compact.Semibold.M}>
            Account Number: {maskAccountNumber(accountNumber)}
          </Text>
          <BankName name={bankName} />
        </View>
      </View>
    </>
  );
}

function BankName({ name = '' }: { name?: string }) {
  const trimmed = name.trim();
  if (trimmed.length <= 1 || PLACEHOLDER_NAMES.includes(trimmed.toLowerCase())) return null;
  return <Text defaultStyle={TextStyles.Compact.Semibold.M}>Bank Name: {trimmed}</Text>;
}

const styles = StyleSheet.create({
  group: { gap: Space.S5 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  headingText: { flex: 1 },
  box: { gap: Space.S5, padding: Space.S6, borderWidth: 1, borderRadius: Radius.L },
});
