import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SafeArea } from '@/components/common/SafeArea';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { platformName } from '@/platform/platformName';
import { Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { Carousel, type CarouselHandle } from './Carousel';
import { BRAND_ORANGE } from './colours';

/** The first screen for signed-out users. */
export function LandingScreen() {
  const navigation = useNavigation();
  const carousel = useRef<CarouselHandle>(null);
  const slides = useRemoteConfig('splashScreens');

  const getStarted = () => {
    carousel.current?.showFirst();
    navigation.navigate('LoginScreen', { navigatedFrom: 'landing' });
  };

  return (
    <SafeArea style={styles.screen}>
      <Carousel ref={carousel} slides={slides ?? []} />
      <Pressable role="button" onPress={getStarted} style={styles.button}>
        <Text style={styles.buttonText}>Get Started</Text>
      </Pressable>
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  button: {
    alignItems: 'center',
    marginHorizontal: Space.S7,
    marginBottom: platformName === 'android' ? 20 : 10,
    paddingVertical: Space.S7,
    borderRadius: Radius.ROUND,
    backgroundColor: BRAND_ORANGE,
  },
  buttonText: { color: 'white', fontSize: 18, lineHeight: 24, fontWeight: '500' },
});
