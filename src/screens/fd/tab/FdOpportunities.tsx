/*
 * Lists deposits as full-width cards, with a switch above them that decides whether rates include
 * the senior citizen bonus. The switch's state is held here and passed to each card, which works
 * out its own rate, so nothing is fetched again when it changes. While loading, a placeholder
 * stands in for the switch and one for each deposit already passed in. Product codes are the list
 * keys and must be unique.
 */
import { useState } from 'react';
import { Platform, StyleSheet, Switch, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { platformName } from '@/platform/platformName';
import { GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { AssetCard } from './AssetCard';
import { ORANGE, styles as shared } from './styles';

/**
 * Both the visible text and the name that screen readers give the switch.
 */
const LABEL = 'Sr. Citizen (60+)';
const isAndroid = platformName === 'android';
const TRACK_OFF_COLOR = isAndroid ? GlobalColors['slate-gray'][200] : 'white';

// On web the switch is smaller, and its "on" thumb colour needs `activeThumbColor`.
const WHITE_THUMB = {
  thumbColor: 'white',
  ...Platform.select({ web: { activeThumbColor: 'white' } }),
};
/**
 * Undefined outside the web, where spreading it into the style adds nothing.
 */
const SIZE = Platform.select({ web: { height: 28 } });

interface Props {
  fdLoader: boolean;
  fdDetails?: FdProduct[];
}

/** The available deposits, with a toggle for senior citizen rates. */
export function FdOpportunities({ fdLoader, fdDetails = [] }: Props) {
  // Starts on, so the rates first shown are those for senior citizens.
  const [seniorCitizen, setSeniorCitizen] = useState(true);

  if (fdLoader) {
    // The estimated row height is the placeholder's 150 plus the gap of 24 between rows, 174 in
    // all; keep it in step with both.
    return (
      <View style={[shared.margins, styles.cards]}>
        <SkeletonLoader width="40%" height={30} borderRadius={8} alignSelf="flex-end" />
        <PageList
          data={fdDetails}
          keyExtractor={({ product }) => product}
          renderItem={() => <SkeletonLoader width="100%" height={150} borderRadius={8} />}
          estimatedRowHeight={174}
          style={styles.cards}
        />
      </View>
    );
  }
  return (
    <View style={shared.margins}>
      <View style={[shared.row, styles.choice]}>
        <Text style={shared.bodyText}>{LABEL}</Text>
        <Switch
          aria-label={LABEL}
          value={seniorCitizen}
          onValueChange={() => setSeniorCitizen(!seniorCitizen)}
          trackColor={{ true: ORANGE, false: TRACK_OFF_COLOR }}
          ios_backgroundColor={TRACK_OFF_COLOR}
          {...WHITE_THUMB}
          style={styles.switch}
        />
      </View>
      <PageList
        data={fdDetails}
        keyExtractor={({ product }) => product}
        renderItem={(item) => (
          <AssetCard item={item} fullScreen seniorCitizen={seniorCitizen} source="fd" />
        )}
        estimatedRowHeight={270}
        style={styles.cards}
      />
    </View>
  );
}

/**
 * The switch is reduced with a transform, which changes how large it looks but not the room it
 * takes in the row.
 */
const styles = StyleSheet.create({
  choice: { justifyContent: 'flex-end', marginBottom: 16 },
  switch: { ...SIZE, transform: [{ scale: isAndroid ? 0.8 : 0.6 }] },
  cards: { gap: 24 },
});
