import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownComponent } from '@/components/common/legacy/DropDownComponent';
import { ActivityIndicatorComponent } from '@/components/common/loading/ActivityIndicatorComponent';
import { ProfileIcon } from '@/components/common/ProfileIcon';
import { Color, Radius, Space } from '@/theme/tokens';
import { Case } from '../Case';

const ACCOUNTS = [
  { label: 'Savings account', value: 'savings' },
  { label: 'Current account', value: 'current' },
  { label: 'Non-resident external account with a bank in India', value: 'nre' },
];

export default function Legacy() {
  const [account, setAccount] = useState<string | number>('current');
  return (
    <>
      <Case name="ProfileIcon: three names, one, none, larger" inRow>
        <ProfileIcon name="ravi k. Singh" />
        <ProfileIcon name="Asha" />
        <ProfileIcon name=" . " />
        <ProfileIcon name="Meera Nair" size={64} fontSize={28} />
        <ProfileIcon size={64} imageSize={40} />
      </Case>
      <Case name="ActivityIndicator: small, large, in a button's colour" inRow style={styles.paper}>
        <ActivityIndicatorComponent />
        <ActivityIndicatorComponent size="large" />
        <View style={styles.button}>
          <ActivityIndicatorComponent color="white" style={styles.inButton} />
        </View>
      </Case>
      <Case name="DropDownComponent" style={styles.paper}>
        <DropDownComponent items={ACCOUNTS} value={account} setValue={setAccount} />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  // Legacy components stay light in the dark theme, like the screens that use them.
  paper: { padding: Space.S5, backgroundColor: Color.Canvas.alternate.LIGHT },
  button: {
    padding: Space.S6,
    borderRadius: Radius.M,
    backgroundColor: Color.Fill.brand.primary.LIGHT,
  },
  inButton: { flex: 0, marginVertical: 0 },
});
