import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BackChevron } from '@/components/common/headers/BackChevron';
import { NoWebAppView } from '@/components/common/NoWebAppView';
import { showToast } from '@/platform/toast';
import { RfqWebViewModal } from '@/screens/bonds/tab/RfqWebViewModal';
import { LandingScreenWebView } from '@/screens/more/legacy/LandingScreenWebView';
import { Case } from '../Case';

export default function BondsWeb() {
  const [isRfqOpen, setIsRfqOpen] = useState(false);
  const [showsDashboard, setShowsDashboard] = useState(false);
  return (
    <>
      <Case name="RfqWebViewModal: empty unless signed in" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Request a quote"
          onPress={() => setIsRfqOpen(true)}
        />
        <RfqWebViewModal
          visible={isRfqOpen}
          product="nilgiri1"
          productType="bonds"
          onClose={() => setIsRfqOpen(false)}
        />
      </Case>
      <Case name="BackChevron" inRow>
        <BackChevron onPress={() => showToast('success', 'Back')} />
      </Case>
      <Case name="NoWebAppView">
        <NoWebAppView />
      </Case>
      <Case
        name="LandingScreenWebView: needs the cookie of an earlier web page"
        inRow={!showsDashboard}
        style={showsDashboard && styles.page}
      >
        {showsDashboard ? (
          <LandingScreenWebView />
        ) : (
          <RegularButton
            size="S"
            style="secondary"
            label="Load the dashboard"
            onPress={() => setShowsDashboard(true)}
          />
        )}
      </Case>
    </>
  );
}

const styles = StyleSheet.create({ page: { height: 480 } });
