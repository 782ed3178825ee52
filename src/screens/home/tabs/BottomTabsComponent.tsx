import { useEffect, useState } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { fitEnlarged } from '@/constants/metrics';
import type { TabName } from '@/constants/tabNames';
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

function useIsKeyboardVisible(): boolean {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardVisible(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isKeyboardVisible;
}

export function BottomTabsComponent({ userType, segment, setSegment }: Props) {
  const cug = useAppSelector(({ session }) => session.cug);
  const { bottom } = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible();
  if (isKeyboardVisible) return null;

  const open = (tab: TabName, label: string) => {
    setSegment(tab);
    const { eventName } = ANALYTICS_EVENTS.NavigationBottom_Tab;
    AnalyticsService.logEvent({ eventName: eventName + label });
  };

  return (
    <View role="tablist" aria-label="Pages" style={[styles.bar, { paddingBottom: bottom }]}>
      {tabsFor(userType, cug).map((tab) => {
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
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: '#E6E7EA',
    backgroundColor: 'white',
  },
  tab: { flex: 1, alignItems: 'center', gap: 4, paddingTop: 8, paddingBottom: 6 },
  icon: { width: 24, height: 24 },
  label: { fontSize: fitEnlarged(11), lineHeight: 14, fontWeight: '500', color: '#5F636B' },
  active: { color: '#F15D2A', fontWeight: '600' },
});
