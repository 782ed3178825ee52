/*
 * Draws the bottom tab bar, whose tabs depend on the user type and on the product access held in
 * the session store. The bar first keeps its place empty until that access is known or a time
 * limit has passed, and it disappears while the keyboard is open. The active tab belongs to the
 * parent: a press reports the new one through `setSegment`, logs it, and the highlight follows
 * when the prop changes.
 */
import { useEffect, useState } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_LIST } from '@/components/common/tabs/tabList';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { fitEnlarged } from '@/constants/metrics';
import type { TabName } from '@/constants/tabNames';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppSelector } from '@/store/store';
import { TextComponent } from '@/theme/TextComponent';
import { tabsFor } from './tabs';

interface Props {
  userType: string;
  /** The active tab. */
  segment: TabName;
  setSegment(segment: TabName): void;
}

/** On a slow line, the tabs that everybody has are better than none. */
const LONGEST_WAIT_MS = 2000;

function useIsKeyboardVisible(): boolean {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardVisible(false)),
    ];
    // Without the removal, the listeners would go on setting state after the bar has unmounted.
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isKeyboardVisible;
}

/** Whether to show the tabs: not before it is known which, or else one would push another aside. */
function useAreTabsKnown(): boolean {
  // `cug` is null until the access request settles. A failed request stores an empty object if
  // there was nothing before, so it ends the wait too.
  const isKnown = useAppSelector(({ session }) => session.cug !== null);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  // Once late, the bar stays on show; if the access arrives after that, a tab may still be added.
  return isKnown || isLate;
}

export function BottomTabsComponent(props: Props) {
  const { bottom } = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible();
  const areTabsKnown = useAreTabsKnown();
  // Comes after the hooks, which must run on every render. As the wait is kept in this component
  // and not in `Tabs`, hiding the bar for the keyboard doesn't restart it.
  if (isKeyboardVisible) return null;
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {areTabsKnown ? <Tabs {...props} /> : <View style={styles.tabs} />}
    </View>
  );
}

function Tabs({ userType, segment, setSegment }: Props) {
  const cug = useAppSelector(({ session }) => session.cug);
  // After a timeout `cug` can still be null; the empty object then leaves US Stocks out.
  const tabs = tabsFor(userType, cug ?? {});
  // Joined into a string, such as `home,unlistedEquities,portfolio,more`, because `tabsFor`
  // returns a new array on each render while equal strings compare as equal. While `haveMoved` is
  // true, the row takes no touches, so a press can't land on a tab that has just shifted under the
  // finger.
  const haveMoved = useIsNewStep(tabs.map((tab) => tab.segment).join());

  const open = (tab: TabName, label: string) => {
    setSegment(tab);
    const { eventName } = ANALYTICS_EVENTS.NavigationBottom_Tab;
    // The label becomes part of the event name, so renaming a tab also changes what is logged.
    AnalyticsService.logEvent({ eventName: eventName + label });
  };

  return (
    <View {...TAB_LIST} aria-label="Pages" style={[styles.tabs, haveMoved && styles.moved]}>
      {tabs.map((tab) => {
        const isActive = tab.segment === segment;
        return (
          <Pressable
            key={tab.segment}
            role="tab"
            aria-selected={isActive}
            onPress={() => open(tab.segment, tab.label)}
            style={styles.tab}
          >
            <Image source={isActive ? tab.activeIcon : tab.icon} style={styles.icon} />
            <TextComponent style={[styles.label, isActive && styles.active]}>
              {tab.label}
            </TextComponent>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: '#E6E7EA', backgroundColor: 'white' },
  tabs: { flexDirection: 'row', minHeight: 56 },
  moved: { pointerEvents: 'none' },
  tab: { flex: 1, alignItems: 'center', gap: 4, paddingTop: 8, paddingBottom: 6 },
  icon: { width: 24, height: 24 },
  label: { fontSize: fitEnlarged(11), lineHeight: 14, fontWeight: '500', color: '#5F636B' },
  active: { color: '#F15D2A', fontWeight: '600' },
});
