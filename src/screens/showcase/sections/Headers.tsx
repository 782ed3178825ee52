import { StyleSheet } from 'react-native';
import { Header } from '@/components/common/headers/Header';
import { ScreenHeaderComponent } from '@/components/common/headers/ScreenHeaderComponent';
import { showToast } from '@/platform/toast';
import { Color, Space } from '@/theme/tokens';
import { Case } from '../Case';

const toast = (text: string) => () => showToast('success', text);

const EXPERT_BUTTON = {
  showRightButton: true,
  rightButtonIcon: 'phone',
  rightButtonLabel: 'Ask an expert',
  rightButtonCallback: toast('A talk is booked'),
};
const BACK = {
  showNavLeft: true,
  navLeftIcon: 'arrow-narrow-left',
  navLeftCallback: toast('Back'),
};
const CLOSE = { showNavRight: true, navRightIcon: 'x-close', navRightCallback: toast('Closed') };

const LONG_TITLE = 'Digital gold, silver and all your monthly savings plans';

/** Legacy headers stay light in the dark theme, like the screens that use them. */
const paper = { backgroundColor: Color.Canvas.alternate.LIGHT };

export default function Headers() {
  return (
    <>
      <Case name="Header: title and button, as on Portfolio" style={styles.edges}>
        <Header type="generic" title="Portfolio" {...EXPERT_BUTTON} />
      </Case>
      <Case name="Header: the way back, alone and with a title" style={styles.edges}>
        <Header {...BACK} />
        <Header type="generic" {...BACK} title="Transactions" />
      </Case>
      <Case name="Header: everything" style={styles.edges}>
        <Header
          type="generic"
          {...BACK}
          title="Gold"
          subTitle="24K, 99.9% pure"
          {...EXPERT_BUTTON}
          {...CLOSE}
        />
      </Case>
      <Case name="Header: long texts" style={styles.edges}>
        <Header type="generic" {...BACK} title={LONG_TITLE} {...EXPERT_BUTTON} />
        <Header type="generic" {...BACK} title={LONG_TITLE} subTitle={LONG_TITLE} {...CLOSE} />
      </Case>
      <Case
        name="Header: subtitle alone; a button with its icon alone; 32 wide"
        style={styles.edges}
      >
        <Header type="generic" subTitle="Prices are live" />
        <Header {...EXPERT_BUTTON} rightButtonLabel="" />
        <Header {...BACK} navLeftIconSize={32} {...CLOSE} navRightIconSize={32} />
      </Case>
      <Case name="ScreenHeaderComponent: home, with and without a name" style={styles.older}>
        <ScreenHeaderComponent
          activeTab="home"
          thirdPartyData={{ name: 'Venkatanarasimharajuvaripeta Lakshmi Subramaniam' }}
        />
        <ScreenHeaderComponent activeTab="home" />
      </Case>
      <Case name="ScreenHeaderComponent: unlisted shares, portfolio" style={styles.older}>
        <ScreenHeaderComponent activeTab="unlistedEquity" />
        <ScreenHeaderComponent activeTab="portfolio" />
      </Case>
      <Case name="ScreenHeaderComponent: bonds, on a page with margins" style={styles.paper}>
        <ScreenHeaderComponent activeTab="bonds" />
      </Case>
      <Case name="ScreenHeaderComponent: deposits, then with a menu" style={styles.older}>
        <ScreenHeaderComponent screen="fd" thirdPartyData={{ name: 'Asha' }} />
        <ScreenHeaderComponent
          screen="fd"
          thirdPartyData={{ name: 'Ravi Kumar' }}
          toggleDrawer={toast('The menu opens')}
        />
      </Case>
      <Case name="ScreenHeaderComponent: the home page loads" style={styles.older}>
        <ScreenHeaderComponent activeTab="home" isHomePageLoading />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  // Headers span the full screen width.
  edges: { marginHorizontal: -Space.S7 },
  older: { marginHorizontal: -Space.S7, ...paper },
  paper,
});
