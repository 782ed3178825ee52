import { type ComponentType, lazy, Suspense, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeArea } from '@/components/common/SafeArea';
import { ThemeProvider, useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const SECTIONS: Readonly<Record<string, ComponentType>> = {
  Icons: lazy(() => import('./sections/Icons')),
  Buttons: lazy(() => import('./sections/Buttons')),
  Selection: lazy(() => import('./sections/Selection')),
  Headers: lazy(() => import('./sections/Headers')),
  Tabs: lazy(() => import('./sections/Tabs')),
  Loading: lazy(() => import('./sections/Loading')),
  Inputs: lazy(() => import('./sections/Inputs')),
  Texts: lazy(() => import('./sections/Texts')),
  Sheets: lazy(() => import('./sections/Sheets')),
  Lists: lazy(() => import('./sections/Lists')),
  Pickers: lazy(() => import('./sections/Pickers')),
  Charts: lazy(() => import('./sections/Charts')),
  Media: lazy(() => import('./sections/Media')),
  Faq: lazy(() => import('./sections/Faq')),
  'Asset-FAQs': lazy(() => import('./sections/IpoFaqs')),
  Collapsible: lazy(() => import('./sections/SharesCompany')),
  Notifications: lazy(() => import('./sections/Notifications')),
  Rating: lazy(() => import('./sections/Rating')),
  Prompts: lazy(() => import('./sections/SharesPrompts')),
  Home: lazy(() => import('./sections/Home')),
  Promotions: lazy(() => import('./sections/BondsPromotions')),
  KYC: lazy(() => import('./sections/Kyc')),
  'Share orders': lazy(() => import('./sections/SharesOrders')),
  Deposits: lazy(() => import('./sections/Deposits')),
  'Share-sheets': lazy(() => import('./sections/SharesSheets')),
  'Share payment': lazy(() => import('./sections/SharesPayment')),
  'Bond-payment': lazy(() => import('./sections/BondsPayment')),
  'Web app': lazy(() => import('./sections/BondsWeb')),
  'Bond-sections': lazy(() => import('./sections/BondsSections')),
  'Bond holding': lazy(() => import('./sections/BondsHolding')),
  'Bid dialogs': lazy(() => import('./sections/IpoDialogs')),
  Kivo: lazy(() => import('./sections/BondsKivo')),
  'Bond-consent': lazy(() => import('./sections/BondsConsent')),
  'Issue-sections': lazy(() => import('./sections/IpoSections')),
  Estimator: lazy(() => import('./sections/MldEstimator')),
  'MLD offerings': lazy(() => import('./sections/MldOfferings')),
  Bullions: lazy(() => import('./sections/Bullions')),
  'US stocks': lazy(() => import('./sections/UsStocks')),
  Older: lazy(() => import('./sections/Legacy')),
  Staff: lazy(() => import('./sections/Staff')),
};

const INITIAL_SECTION = globalThis.location?.hash.slice(1) || 'Icons';

/** Developer gallery of every shared component in every state. */
export function ShowcaseScreen() {
  return (
    <ThemeProvider>
      <Showcase />
    </ThemeProvider>
  );
}

function Showcase() {
  const { theme, toggleTheme } = useTheme();
  const [activeSection, setActiveSection] = useState(INITIAL_SECTION);
  const Section = SECTIONS[activeSection];

  return (
    <SafeArea style={[styles.screen, { backgroundColor: Color.Canvas.alternate[theme] }]}>
      <View style={styles.head}>
        <Text defaultStyle={TextStyles.Title.XS}>Components</Text>
        <Choice
          label={theme === 'LIGHT' ? 'Light' : 'Dark'}
          isOn={theme === 'DARK'}
          onPress={toggleTheme}
        />
      </View>
      <ScrollView
        horizontal
        role="group"
        aria-label="Sections"
        showsHorizontalScrollIndicator={false}
        style={styles.choices}
        contentContainerStyle={styles.choicesRow}
      >
        {Object.keys(SECTIONS).map((name) => (
          <Choice
            key={name}
            label={name}
            isOn={name === activeSection}
            onPress={() => setActiveSection(name)}
          />
        ))}
      </ScrollView>
      <ScrollView key={activeSection} testID="cases" contentContainerStyle={styles.section}>
        <Suspense>{Section && <Section />}</Suspense>
      </ScrollView>
    </SafeArea>
  );
}

interface ChoiceProps {
  label: string;
  isOn: boolean;
  onPress(): void;
}

function Choice({ label, isOn, onPress }: ChoiceProps) {
  const { theme } = useTheme();
  const colours = isOn ? Color.Fill.inverse.default : Color.Fill.tertiary;
  const text = isOn ? Color.Text.inverse.default : Color.Text.default;
  return (
    <Pressable
      role="button"
      aria-pressed={isOn}
      onPress={onPress}
      style={[styles.choice, { backgroundColor: colours[theme] }]}
    >
      <Text defaultStyle={TextStyles.Compact.Medium.S} style={{ color: text[theme] }}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Space.S7,
    paddingBottom: 0,
  },
  choices: { flexGrow: 0, flexShrink: 0 },
  choicesRow: { gap: Space.S5, padding: Space.S7 },
  choice: { paddingVertical: Space.S5, paddingHorizontal: Space.S6, borderRadius: Radius.ROUND },
  section: { gap: Space.S9, padding: Space.S7, paddingBottom: 80 },
});
