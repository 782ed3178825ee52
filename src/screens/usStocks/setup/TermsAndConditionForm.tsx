import { use, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageContext } from '@/components/common/lists/viewport';
import { FormHeading } from '@/components/common/text/FormHeading';
import { LinkText } from '@/components/common/text/LinkText';
import { openLink } from '@/platform/links';
import { STOCKS_BROKER_SITE, STOCKS_PARTNER_SITE } from '@/settings/company';
import { ENVIRONMENTS } from '@/settings/environments';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text as BaseText, type TextProps, TextStyles } from '@/theme/typography';
import { checkVisibility } from './checkVisibility';

const PRIVACY_POLICY = `${ENVIRONMENTS.PROD.web}privacy-policy/`;
const PARTNER_TERMS = `${STOCKS_PARTNER_SITE}support/login`;
const BROKER_TERMS = `${STOCKS_BROKER_SITE}disclosures/?citizenship=India&country=undefined&accountType=Individual&extendedHours=true`;

interface Props {
  /** Called when the end of the terms is on the screen, more than once. */
  onRead(): void;
}

export function TermsAndConditionForm({ onRead }: Props) {
  const end = useRef<View>(null);
  const viewport = use(PageContext)?.viewport;

  const check = useEffectEvent(() => {
    const position = end.current && viewport?.locate(end.current);
    if (position && checkVisibility(position)) onRead();
  });
  useEffect(() => viewport?.subscribe(() => check()), [viewport]);

  return (
    <>
      <FormHeading label="GLOBAL ACCOUNT SETUP" title="Terms and conditions" />
      <View style={styles.terms}>
        <Text>By proceeding, I agree to the below Terms and Conditions of:</Text>
        <Text>
          A. Privacy Policy of Parvel Money <Link url={PRIVACY_POLICY}>Read more</Link>
        </Text>
        <Agreements
          title="B. Stockal Platform - Partner Platform"
          names={[
            'FPSL T&C of stockal platform',
            'T&C of User Agreement of Stockal platform for investing in US Stocks',
            'Broker Disclaimer of Stockal',
          ]}
          url={PARTNER_TERMS}
        />
        <Agreements
          title="C. DriveWealth Broker - US Stock Broker"
          names={['Market Data Agreement', 'Broker Customer Agreement', 'Rule 14 (b)']}
          url={BROKER_TERMS}
        />
      </View>
      <View ref={end} collapsable={false} style={styles.end} />
    </>
  );
}

interface AgreementsProps {
  title: string;
  names: readonly string[];
  url: string;
}

const Agreements = ({ title, names, url }: AgreementsProps) => (
  <View style={styles.agreements}>
    <Text>{title}</Text>
    <View style={styles.names}>
      {names.map((name) => (
        <View key={name} style={styles.name}>
          <Text aria-hidden>•</Text>
          <Text style={styles.text}>{name}</Text>
        </View>
      ))}
      <Text>
        <Link url={url}>Click here</Link> for detailed disclaimer
      </Text>
    </View>
  </View>
);

const Text = (props: TextProps) => (
  <BaseText defaultStyle={TextStyles.Compact.Regular.M} color="mid" {...props} />
);

function Link({ url, children }: { url: string; children: string }) {
  const { theme } = useTheme();
  return (
    <LinkText
      onPress={() => void openLink(url)}
      style={{ textDecorationColor: Color.Text.dim[theme] }}
    >
      {children}
    </LinkText>
  );
}

const styles = StyleSheet.create({
  terms: { gap: 30, paddingHorizontal: Space.S9 },
  end: { height: Space.S7 },
  agreements: { gap: Space.S5 },
  names: { gap: 10, paddingLeft: Space.S6 },
  name: { flexDirection: 'row', gap: Space.S4 },
  text: { flex: 1 },
});
