/*
 * Shows rows that lead to the FAQ screen, an e-mail draft and a phone call. Each row logs its
 * press and then runs its own action: the first navigates inside the app, the others hand a
 * `mailto:` or `tel:` address to `openUrl`. While the page loads, a skeleton takes the place of
 * the rows.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ArrowCircle } from '@/components/common/ArrowCircle';
import { Picture } from '@/components/common/Picture';
import { logPress } from '@/components/common/pressEvent';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { openUrl } from '@/platform/links';
import { ASSET_HOST, SUPPORT_EMAIL, SUPPORT_PHONES } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { HomeSection } from './HomeSection';

/**
 * Returns a press handler, so nothing is opened when the constants below are set up at module
 * load. A rejection, as on a device that can't make calls, is dropped: the press then has no
 * effect and leaves no unhandled rejection.
 */
const open = (url: string) => () => void openUrl(url).catch(() => {});
const emailSupport = open(`mailto:${SUPPORT_EMAIL}`);
/**
 * Dials the first number of the list, so the order in the settings matters.
 */
const callSupport = open(`tel:${SUPPORT_PHONES[0]}`);

/** Support links: FAQs, e-mail and phone. */
export function MiscellaneousComponent({ isHomePageLoading }: { isHomePageLoading: boolean }) {
  const { theme } = useTheme();
  const navigation = useNavigation();
  // The box style comes after the section's own, so its smaller top margin replaces the usual one.
  return (
    <HomeSection
      isLoading={isHomePageLoading}
      height={200}
      style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}
    >
      <HelpRow
        title="Browse FAQs"
        icon={<Svg icon="help-circle" strokeWidth={1.5} />}
        event="Home_BrowseFAQ"
        onPress={() => navigation.navigate('GeneralFAQScreen')}
      />
      <DashLine dashWidth={2} dashGap={4} />
      <HelpRow
        title="Email us"
        icon={<Svg icon="mail-01" strokeWidth={1.5} />}
        event="Home_Emailus"
        onPress={emailSupport}
      />
      <DashLine dashWidth={2} dashGap={4} />
      <HelpRow
        title="Call support"
        icon={
          <Picture uri={`${ASSET_HOST}app/images/webp/home/support.webp`} style={styles.picture} />
        }
        event="Home_CallSupport"
        onPress={callSupport}
      />
    </HomeSection>
  );
}

interface RowProps {
  title: string;
  icon: ReactNode;
  /**
   * Limited to keys that exist in `ANALYTICS_EVENTS`; a new row needs its event added in both
   * places.
   */
  event: 'Home_BrowseFAQ' | 'Home_Emailus' | 'Home_CallSupport';
  onPress(): void;
}

function HelpRow({ title, icon, event, onPress }: RowProps) {
  // Logs first, so a press is recorded even if the action then fails.
  const press = () => {
    logPress({ eventName: ANALYTICS_EVENTS[event].eventName });
    onPress();
  };
  return (
    <Touchable onPress={press} style={styles.row}>
      {icon}
      <Text defaultStyle={TextStyles.Compact.Medium.M} style={styles.title}>
        {title}
      </Text>
      <ArrowCircle />
    </Touchable>
  );
}

/**
 * The title takes all the free width and thereby pushes the arrow to the right edge. The picture's
 * fixed size keeps it from upsetting the row.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: Space.S9,
    paddingHorizontal: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, paddingVertical: Space.S7 },
  title: { flex: 1 },
  picture: { width: 24, height: 24 },
});
