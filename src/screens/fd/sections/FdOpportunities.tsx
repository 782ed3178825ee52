/*
 * Lists the deposits as cards below a switch for senior citizen rates. The switch state lives here
 * and goes down to each AssetCard, so one toggle changes the whole list. DESIGNS supplies the text
 * style and switch colours of the chosen design. While loading, skeletons stand in for both the
 * switch and the cards.
 */
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, Switch, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { platformName } from '@/platform/platformName';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { AssetCard } from './AssetCard';
import type { FdSectionProps } from './design';
import { styles as shared } from './styles';

/**
 * Used twice: as the visible text and as the accessible name of the switch, which keeps the two
 * the same.
 */
const LABEL = 'Sr. Citizen (60+)';
const isAndroid = platformName === 'android';

const { white, 'brand-orange': ORANGE, 'slate-gray': GREY } = GlobalColors;
/**
 * Passed to the switch as the off value of trackColor and as ios_backgroundColor, because iOS
 * shows the latter behind the track when the switch is off.
 */
const TRACK_OFF_COLOR = isAndroid ? GREY[200] : white;
/**
 * The thumb has two colours because React Native takes a single thumbColor, which the component
 * picks from the current state. On the tab both are white, so there only the track shows the
 * change.
 */
const DESIGNS = {
  tab: { label: TextStyles.Compact.Regular.S, track: ORANGE[500], thumbOn: white, thumbOff: white },
  page: {
    label: TextStyles.Compact.Semibold.XS,
    track: ORANGE[200],
    thumbOn: ORANGE[500],
    thumbOff: GREY[400],
  },
};

interface Props extends FdSectionProps {
  fdDetails?: FdProduct[];
}

/** The available deposits, with a toggle for senior citizen rates. */
export function FdOpportunities({ design, fdLoader, fdDetails = [] }: Props) {
  // Senior citizen rates are on at first, so the cards open with seniorCitizen set to true.
  const [seniorCitizen, setSeniorCitizen] = useState(true);
  const { label, track, thumbOn, thumbOff } = DESIGNS[design];
  // Shared by the label and the switch, so a press on either flips the same state. It ignores the
  // value that onValueChange passes. The label is hidden from assistive technology and the tab
  // order, since the switch already offers the same action under the same name.
  const toggle = () => setSeniorCitizen(!seniorCitizen);

  if (fdLoader) {
    return (
      <View style={[shared.margins, styles.cards]}>
        <SkeletonLoader width="40%" height={30} borderRadius={Radius.M} alignSelf="flex-end" />
        <PageList
          data={fdDetails}
          keyExtractor={({ product }) => product}
          renderItem={() => <SkeletonLoader width="100%" height={150} borderRadius={Radius.M} />}
          estimatedRowHeight={174}
          style={styles.cards}
        />
      </View>
    );
  }
  return (
    <View style={shared.margins}>
      <View style={[shared.row, styles.choice]}>
        <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.label}>
          <Text defaultStyle={label}>{LABEL}</Text>
        </Pressable>
        <Switch
          aria-label={LABEL}
          value={seniorCitizen}
          onValueChange={toggle}
          trackColor={{ true: track, false: TRACK_OFF_COLOR }}
          ios_backgroundColor={TRACK_OFF_COLOR}
          thumbColor={seniorCitizen ? thumbOn : thumbOff}
          // The browser's switch has a second property for the colour of the thumb while it is on.
          {...Platform.select({ web: { activeThumbColor: thumbOn } })}
          style={styles.switch}
        />
      </View>
      <PageList
        data={fdDetails}
        keyExtractor={({ product }) => product}
        renderItem={(item) => (
          <AssetCard item={item} fullScreen seniorCitizen={seniorCitizen} source="fd" />
        )}
        estimatedRowHeight={design === 'tab' ? 270 : 246}
        style={design === 'tab' && styles.cards}
      />
    </View>
  );
}

/**
 * In label, the negative margin cancels the padding: the touch area grows by Space.S6 above and
 * below, but the row keeps its height. In switch, the scale changes only what is drawn, not the
 * space that layout reserves: at 0.6 a switch 50 wide is drawn 30 wide in a slot of 50.
 */
const styles = StyleSheet.create({
  label: { marginVertical: -Space.S6, paddingVertical: Space.S6 },
  choice: { justifyContent: 'flex-end', marginBottom: Space.S7 },
  switch: {
    ...Platform.select({ web: { height: 28 } }), // as large as on phones
    transform: [{ scale: isAndroid ? 0.8 : 0.6 }],
  },
  cards: { gap: Space.S9 },
});
