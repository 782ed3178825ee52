import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Screen } from '@/components/common/Screen';
import { useLater } from '@/components/common/useLater';
import { confirmSignOut } from '@/services/signOut';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { logError } from '@/utils/logError';
import { formatPhoneNumber } from '@/utils/text';
import { openWaitingLink } from './openWaitingLink';
import { refreshProfile } from './refreshProfile';
import { registerIdentity } from './registerIdentity';

/** The person sees home first. */
const IDENTITY_DELAY = 3000;

/** Where everybody who is signed in lands. */
export function HomeScreen() {
  const navigation = useNavigation();
  const { theme } = useTheme();
  const later = useLater();
  const user = useAppSelector(({ session }) => session.session);

  const start = useEffectEvent(async () => {
    const session = await refreshProfile();
    if (!session) return;
    if (session.verified && session.phoneVerified) {
      later(() => registerIdentity(session), IDENTITY_DELAY);
      await openWaitingLink();
      return;
    }
    navigation.navigate('UpdateContactDetailsScreen', {
      session,
      action: session.verified ? 'VERIFY_PHONE' : 'VERIFY_EMAIL',
    });
  });
  useEffect(() => {
    start().catch((error) => logError('User profile (Error):', error));
  }, []);

  const details = [
    { label: 'Mobile number', value: user?.phone && formatPhoneNumber(user.phone) },
    { label: 'E-mail', value: user?.email },
  ];
  return (
    <Screen
      style={styles.content}
      footerStyle={styles.footer}
      footer={
        <RegularButton
          size="L"
          style="secondary"
          label="Log out"
          onPress={() => confirmSignOut()}
        />
      }
    >
      <Text defaultStyle={TextStyles.Title.M} role="heading">
        {user?.name ? `Hello, ${user.name}` : 'Hello'}
      </Text>
      <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
        {details.map(({ label, value }) => (
          <View key={label}>
            <Text
              defaultStyle={TextStyles.Compact.Regular.XS}
              style={{ color: Color.Text.dim[theme] }}
            >
              {label}
            </Text>
            <Text defaultStyle={TextStyles.Paragraph.Medium.M}>{value || '--'}</Text>
          </View>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: Space.S9, gap: Space.S9 },
  footer: { paddingHorizontal: Space.S9 },
  card: { gap: Space.S7, padding: Space.S8, borderWidth: 1, borderRadius: Radius.L },
});
