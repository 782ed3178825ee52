import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { DropDownComponent } from '@/components/common/legacy/DropDownComponent';
import { ActivityIndicatorComponent } from '@/components/common/loading/ActivityIndicatorComponent';
import { ProfileIcon } from '@/components/common/ProfileIcon';
import { showToast } from '@/platform/toast';
import { InvestmentCards } from '@/screens/home/legacy/InvestmentCards';
import { ASSET_HOST } from '@/settings/company';
import { Color, Radius, Space } from '@/theme/tokens';
import { Case } from '../Case';

const ACCOUNTS = [
  { label: 'Savings account', value: 'savings' },
  { label: 'Current account', value: 'current' },
  { label: 'Non-resident external account with a bank in India', value: 'nre' },
];

const onSale = {
  logoUrl: `${ASSET_HOST}app/images/logos/kaveri.png`,
  category: 'live',
  isActive: true,
  showOnBrowse: true,
  showOnMobile: true,
};
const BONDS: AssetRecord[] = [
  {
    ...onSale,
    product: 'kaveri1',
    productType: 'bonds',
    displayName: 'Kaveri Microfinance and Rural Housing Development',
    xirr: 11.25,
    rating: 'BBB+',
    issueCategory: 'NBFC',
    maturityDate: '12/25/2028',
  },
  { ...onSale, product: 'mld4', productType: 'mld', source: 'kivoeasy', displayName: 'Nifty MLD' },
];
const DEPOSITS: FdProduct[] = [
  {
    ...onSale,
    product: 'UTKSIN',
    productType: 'fd',
    displayName: 'Uttarkashi Small Finance Bank',
    returnsAndTenure: [{ tenure: 12, returns: 8.5, seniorCitizenBenefits: 0.5 }],
    productTagLine: 'Insured by DICGC',
    lockIn: '7 days lock-in',
    appDeepLink: 'fsiList=UTKSIN',
  },
  { ...onSale, product: 'BJFLIN', productType: 'fd', displayName: 'Bijoy Finance' },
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
      <Case name="InvestmentCards: bonds and deposits; only deposits; loading">
        <InvestmentCards
          fds={DEPOSITS}
          bonds={BONDS}
          kivoModal={({ type }) => showToast('success', `Kivo opens with "${type}"`)}
        />
        <InvestmentCards onlyFD fds={DEPOSITS} kivoModal={() => {}} />
        <InvestmentCards fetchingFDs kivoModal={() => {}} />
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
