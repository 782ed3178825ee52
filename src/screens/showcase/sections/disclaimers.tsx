import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Disclaimer } from '@/components/common/text/Disclaimer';
import { FormHeading } from '@/components/common/text/FormHeading';
import { Disclaimer as OlderDisclaimer } from '@/components/common/text/legacy/Disclaimer';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { Case } from '../Case';

function Page() {
  const { theme } = useTheme();
  const page = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={page}
      style={[styles.page, { backgroundColor: Color.Fill.secondary[theme] }]}
      contentContainerStyle={styles.pageContent}
    >
      <View style={styles.space}>
        <Text>Opening it scrolls this page to its end.</Text>
      </View>
      <Disclaimer mode="bullion" scrollViewRef={page} />
    </ScrollView>
  );
}

export function Disclaimers() {
  return (
    <>
      <Case name="FormHeading: both texts, title only">
        <FormHeading label="GLOBAL ACCOUNT SETUP" title={'Fill in your\nemployment details'} />
        <FormHeading title="Terms and conditions" />
      </Case>
      <Case name="Disclaimer: on a page that scrolls">
        <Page />
      </Case>
      <Case name="Disclaimer: with something below it, without a text">
        <Disclaimer mode="usstocks" />
        <Text>What is below moves to its new place.</Text>
        <Disclaimer mode="unknown" />
      </Case>
      <Case name="Older Disclaimer: open for good, with a chevron">
        <OlderDisclaimer mode="fd" />
        <OlderDisclaimer mode="bonds" showButton textColor="black" backgroundColor="#F4F4F7" />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  page: { height: 240 },
  pageContent: { padding: Space.S7 },
  space: { height: 160 },
});
