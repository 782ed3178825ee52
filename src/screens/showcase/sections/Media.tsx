/*
 * Presents the tutorial cards, the video modal and three carousels set up in different ways. The
 * first carousel loops over pictures and answers presses, the second loops over two text slides
 * without swiping, and the third moves on request through a ref held here. Text slides share one
 * render function, and picture addresses come from one helper based on the asset host.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Carousel, type CarouselHandle } from '@/components/common/media/Carousel';
import { TutorialCard } from '@/components/common/media/TutorialCard';
import { VideoModal } from '@/components/common/media/VideoModal';
import { Picture } from '@/components/common/Picture';
import { showToast } from '@/platform/toast';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Case } from '../Case';

/**
 * The name may contain a folder: 'banner/fd' becomes app/images/banner/fd.png under the host. No
 * slash is added after the host, so ASSET_HOST has to end with one.
 */
const picture = (name: string) => `${ASSET_HOST}app/images/${name}.png`;

/**
 * map also passes an index and the array, which picture ignores because it declares a single
 * parameter.
 */
const BANNERS = ['banner/stocks', 'banner/bonds', 'banner/fd'].map(picture);
/**
 * The buttons of the last carousel depend on the length of this list: "Last" asks for slide 4, the
 * index of the fifth entry. Adding or removing an entry means changing that number too.
 */
const PARAMETERS = ['Principal protection', 'Maturity', 'Underlying asset', 'Payoff', 'Liquidity'];
/**
 * The entries differ on purpose in what they carry: a short title, a title long enough to wrap,
 * and one with neither videoId nor iconUrl.
 */
const VIDEOS = [
  { title: 'How to buy digital gold', videoId: 'M7lc1UVf-VE', iconUrl: picture('coins') },
  {
    title: 'Why a systematic plan for gold beats waiting for the best price of the year',
    videoId: 'M7lc1UVf-VE',
    iconUrl: picture('calendar'),
  },
  { title: 'Coming soon: a card without a video' },
];

export default function Media() {
  const { theme } = useTheme();
  // The modal does not close itself through its own state: it reports through close, and this flag
  // then turns isOpen off.
  const [isPlaying, setPlaying] = useState(false);
  // Gives the two buttons access to showSlide. It is null until the carousel is mounted, so the
  // calls use optional chaining and do nothing before that.
  const steps = useRef<CarouselHandle>(null);
  // Defined inside the component because the slide background depends on the current theme, which
  // a constant outside could not read.
  const renderTextSlide = (title: string) => (
    <View style={[styles.slide, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <Text defaultStyle={TextStyles.Title['3XS']}>{title}</Text>
    </View>
  );

  // Slide indexes start at 0 while the labels count from 1, so the banner at index 0 is announced,
  // and named in its toast, as "Offer 1". The second carousel takes slice(0, 2), the first two
  // parameters, which tests looping with the smallest number of slides that can still turn.
  return (
    <>
      <Case name="TutorialCard">
        <TutorialCard videos={VIDEOS} />
      </Case>
      <Case name="VideoModal">
        <RegularButton
          size="S"
          label="Watch"
          style="secondary"
          buttonStyle={styles.start}
          onPress={() => setPlaying(true)}
        />
        <VideoModal
          isOpen={isPlaying}
          youtubeVideoId="M7lc1UVf-VE"
          close={() => setPlaying(false)}
        />
      </Case>
      <Case name="Carousel: loops, turns every 4 seconds, can be swiped">
        <Carousel
          aria-label="Offers"
          items={BANNERS}
          height={80}
          loops
          period={4000}
          dots={{ size: 5, currentWidth: 10, bottom: 5, color: 'white', currentColor: '#F15D2A' }}
          renderItem={(uri, index) => (
            <Pressable
              role="button"
              aria-label={`Offer ${index + 1}`}
              onPress={() => showToast('success', `Offer ${index + 1}`)}
              style={styles.banner}
            >
              <Picture uri={uri} fit="cover" style={styles.picture} />
            </Pressable>
          )}
        />
      </Case>
      <Case name="Carousel: two slides, no swiping, dots below">
        <Carousel
          aria-label="Who it is for"
          items={PARAMETERS.slice(0, 2)}
          height={100}
          loops
          swipes={false}
          period={5000}
          dots={{
            size: 8,
            color: Color.Fill.tertiary[theme],
            currentColor: Color.Stroke.strong[theme],
          }}
          renderItem={renderTextSlide}
        />
      </Case>
      <Case name="Carousel: has ends, turned by its owner">
        <Carousel
          ref={steps}
          aria-label="Parameters"
          items={PARAMETERS}
          height={100}
          renderItem={renderTextSlide}
        />
        <View style={styles.row}>
          <RegularButton size="S" label="First" onPress={() => steps.current?.showSlide(0)} />
          <RegularButton size="S" label="Last" onPress={() => steps.current?.showSlide(4)} />
        </View>
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  start: { alignSelf: 'flex-start' },
  banner: { flex: 1, marginHorizontal: 5 },
  picture: { flex: 1, borderRadius: Radius.M },
  slide: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.L,
  },
  row: { flexDirection: 'row', gap: Space.S5 },
});
