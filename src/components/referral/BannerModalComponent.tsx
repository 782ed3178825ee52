import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReferralBanner } from '@/api/ReferralService';
import { Icon } from '@/components/common/Icon';
import { Picture } from '@/components/common/Picture';
import { Layer } from '@/components/common/sheets/Layer';
import { Touchable } from '@/components/common/Touchable';
import { CONTENT_WIDTH } from '@/constants/metrics';
import { useRequest } from '@/hooks/useRequest';
import { storage } from '@/platform/storage';
import { REFERRAL_POPUP_IMAGE } from '@/settings/company';
import { Radius, Space } from '@/theme/tokens';

interface Props {
  /** Not displayed: the image is the same for every banner. */
  referralBannerData?: ReferralBanner;
}

const STORAGE_KEY = 'show-referral-modal';

async function readShouldShow(): Promise<boolean> {
  const stored = await storage.getItem(STORAGE_KEY);
  if (stored !== null) return JSON.parse(stored) !== false;
  // A failed read also gives null, and must not bring a dismissed pop-up back.
  return !(await storage.getAllKeys()).includes(STORAGE_KEY);
}

/** Advertises the referral programme until the user has dismissed it once on this device. */
export function BannerModalComponent(_: Props) {
  const navigation = useNavigation();
  const { data: shouldShow = false } = useRequest(readShouldShow);
  const [isDismissed, setDismissed] = useState(false);

  const close = () => {
    setDismissed(true);
    storage.setItem(STORAGE_KEY, JSON.stringify(false)).catch(() => {});
  };
  const openProfile = () => {
    close();
    navigation.navigate('Profile');
  };

  return (
    <Layer
      isOpen={shouldShow && !isDismissed}
      label="Referral offer"
      animationType="slide"
      onBack={close}
    >
      <View style={styles.screen}>
        <View style={styles.popUp}>
          <Touchable aria-label="Close" hitSlop={Space.S5} onPress={close} style={styles.close}>
            <Icon name="close" size={25} color="white" />
          </Touchable>
          <Touchable
            aria-label="Refer and earn: open your profile"
            pressedOpacity={0.9}
            onPress={openProfile}
          >
            <Picture uri={REFERRAL_POPUP_IMAGE} style={styles.picture} />
          </Touchable>
        </View>
      </View>
    </Layer>
  );
}

const CLOSE_SIZE = 30;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The margin offsets the close button, so that the picture itself is centred.
  popUp: { alignItems: 'flex-end', gap: Space.S5, marginBottom: CLOSE_SIZE + Space.S5 },
  close: {
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
    backgroundColor: 'grey',
  },
  picture: { width: Math.min(300, CONTENT_WIDTH), aspectRatio: 1 },
});
