/*
 * Shows the parameters of an MLD one card at a time, between two chevrons. The index kept here
 * decides which chevrons can be pressed, while the carousel is moved through its ref. Both change
 * together in show, and swiping is turned off, so the carousel can't move on without the index. At
 * either end the chevron gives way to an empty slot of the same size.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Carousel, type CarouselHandle } from '@/components/common/media/Carousel';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export interface Parameter {
  title: string;
  description: string;
  /**
   * A path that is appended to ASSET_HOST as it stands, so the two must join into a valid address.
   */
  picture: string;
}

/** Fits the longest description on a screen 320 wide. */
const HEIGHT = 190;
/**
 * Shared by the slot and the circle, so the cards don't shift when a chevron comes or goes.
 */
const CHEVRON_SIZE = 28;

/** The chevrons stay outside the cards, so that they keep the keyboard's focus. */
export function HorizontalScrollableCards({ parameters }: { parameters: readonly Parameter[] }) {
  const carousel = useRef<CarouselHandle>(null);
  const [index, setIndex] = useState(0);

  // Every move goes through here. Setting the index alone would update the chevrons but leave the
  // old card in view.
  function show(next: number) {
    setIndex(next);
    carousel.current?.showSlide(next);
  }

  // An undefined handler stands for the end of the row. With five parameters the index runs from 0
  // to 4: at 0 there is no previous, and at 4 the test 4 < 4 fails, so there is no next. An empty
  // list gives neither.
  const onPrevious = index > 0 ? () => show(index - 1) : undefined;
  const onNext = index < parameters.length - 1 ? () => show(index + 1) : undefined;
  return (
    <View style={styles.row}>
      <Chevron icon="chevron-left" label="Previous parameter" onPress={onPrevious} />
      <View style={styles.cards}>
        <Carousel
          ref={carousel}
          aria-label="Parameters of an MLD"
          items={parameters}
          height={HEIGHT}
          swipes={false}
          renderItem={(parameter) => <ParametersCard {...parameter} />}
        />
      </View>
      <Chevron icon="chevron-right" label="Next parameter" onPress={onNext} />
    </View>
  );
}

function ParametersCard({ title, description, picture }: Parameter) {
  return (
    <View style={styles.card}>
      <Picture uri={`${ASSET_HOST}${picture}`} style={styles.picture} />
      <Text defaultStyle={TextStyles.Compact.Bold.M} style={styles.text}>
        {title}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid" style={styles.text}>
        {description}
      </Text>
    </View>
  );
}

interface ChevronProps {
  icon: 'chevron-left' | 'chevron-right';
  label: string;
  /** Without it only the space is kept, so that the card stays centred. */
  onPress?(): void;
}

/**
 * The empty slot is a plain view, so at the ends there is no button for a screen reader to find.
 */
function Chevron({ icon, label, onPress }: ChevronProps) {
  if (!onPress) return <View style={styles.slot} />;
  return (
    <Touchable
      aria-label={label}
      hitSlop={8}
      onPress={onPress}
      style={[styles.slot, styles.circle]}
    >
      <Icon name={icon} size={20} color={legacyColors.secondary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S3,
    paddingHorizontal: Space.S5,
  },
  cards: { flex: 1 },
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space.S4 },
  picture: { width: 50, height: 50 },
  text: { textAlign: 'center' },
  slot: { width: CHEVRON_SIZE, height: CHEVRON_SIZE },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: legacyColors.secondary,
    borderRadius: Radius.ROUND,
  },
});
