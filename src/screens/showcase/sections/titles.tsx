import { FeatureStrip } from '@/components/common/text/FeatureStrip';
import { Footer } from '@/components/common/text/Footer';
import { LinkText } from '@/components/common/text/LinkText';
import { ShortText } from '@/components/common/text/ShortText';
import { TitleBlock } from '@/components/common/text/TitleBlock';
import { showToast } from '@/platform/toast';
import { Text } from '@/theme/typography';
import { Case } from '../Case';

const FEATURES = ['Protected by SIPC', 'Regulated US brokers', 'Overseen by SEC & FINRA'];

export function Titles() {
  return (
    <>
      <Case name="TitleBlock: with features; without">
        <TitleBlock title="Go global with your investments" features={FEATURES} />
        <TitleBlock title="Top stocks" />
      </Case>
      <Case name="FeatureStrip: alone; slower, bold; one text; a text longer than its line">
        <FeatureStrip features={FEATURES} />
        <FeatureStrip
          features={FEATURES}
          textDuration={4000}
          animationDuration={2000}
          textStyle={{ fontWeight: '700' }}
        />
        <FeatureStrip features={['Always this one']} showSeparator />
        <FeatureStrip
          features={['Gold of 24 carats, kept for you in vaults that are insured in full']}
        />
      </Case>
      <Case name="ShortText: longer than its place; shorter">
        {['Kelvara Commodity Exchange', 'Ondira'].map((name) => (
          <ShortText key={name} length={14}>
            {name}
          </ShortText>
        ))}
      </Case>
      <Case name="LinkText: within a text">
        <Text>
          Read the <LinkText onPress={() => showToast('success', 'Opened')}>terms of use</LinkText>{' '}
          first.
        </Text>
      </Case>
      <Case name="Footer">
        <Footer mode="usstocks" />
      </Case>
    </>
  );
}
