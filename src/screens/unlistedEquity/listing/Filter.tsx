/*
 * Draws the share categories as a row of tabs. It keeps no state: a press is logged and passed up
 * through setFilter, and the highlight moves once the parent sends the new category back as
 * filter.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { ShareCategory } from '@/api/unlistedRecords';
import { TAB_LIST } from '@/components/common/tabs/tabList';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { startCase } from '@/utils/text';

interface Props {
  filter: ShareCategory;
  setFilter(category: ShareCategory): void;
}

/**
 * The order here is the order of the tabs on the screen.
 */
const CATEGORIES: readonly ShareCategory[] = ['live', 'upcoming', 'historical'];

export function Filter({ filter, setFilter }: Props) {
  // A press on the tab that is already selected isn't filtered out. It calls setFilter again, and
  // the screen uses that to reload the list.
  const select = (category: ShareCategory) => {
    // The configured name is a prefix: with 'upcoming' the event becomes US_Listing_Page_Upcoming.
    // The tab's text comes from the same startCase call, so changing that function would rename
    // the events too.
    const { eventName } = ANALYTICS_EVENTS.US_Listing_Page_Section;
    AnalyticsService.logEvent({ eventName: eventName + startCase(category) });
    setFilter(category);
  };

  return (
    <View {...TAB_LIST} style={styles.tabs}>
      {CATEGORIES.map((category) => {
        const isSelected = category === filter;
        return (
          <Pressable
            key={category}
            role="tab"
            aria-selected={isSelected}
            onPress={() => select(category)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text
              defaultStyle={TextStyles.Compact[isSelected ? 'Semibold' : 'Regular'].S}
              color={isSelected ? 'brand.primary' : 'dim'}
            >
              {startCase(category)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Unselected tabs carry a transparent border of the same width, so selecting one changes a colour
 * and doesn't shift the text.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: Space.S6,
    borderBottomWidth: 1,
    borderColor: 'transparent',
  },
  selected: { borderColor: legacyColors.primary },
});
