import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { Touchable } from '@/components/common/Touchable';
import { EncryptionNote } from '@/components/kyc/EncryptionNote';
import type { KYCStepKey } from '@/constants/kyc';
import type { RouteOf } from '@/services/routeParams';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { KycLogo } from '../KycLogo';
import { previewPages } from './previewPages';
import { UploadedDocuments } from './UploadedDocuments';
import { usePageSlide } from './usePageSlide';

/** The details of an approved KYC, read-only, one page after another. */
export function PreviewScreen() {
  const navigation = useNavigation();
  const { tpdData, userDocs = [], initialStep } = useRoute<RouteOf<'Preview'>>().params ?? {};
  const [stepKey, setStepKey] = useState<KYCStepKey | undefined>(initialStep);
  const { bodyOffset, titleOpacity, slide, isSliding } = usePageSlide();
  const scroll = useRef<PageScrollHandle>(null);

  const pages = previewPages(tpdData, userDocs);
  const page = pages.find((candidate) => candidate.stepKey === stepKey) ?? pages[0];
  if (!page) return <NoData />;
  const nextPage = pages[pages.indexOf(page) + 1];

  function leave() {
    // A second tap during the transition would remove the screen below as well.
    if (navigation.isFocused()) navigation.goBack();
  }

  function handleNext() {
    if (isSliding) return;
    if (!nextPage) return leave();
    slide(() => {
      setStepKey(nextPage.stepKey);
      scroll.current?.scrollTo({ y: 0, animated: false });
    });
  }

  return (
    <Screen scrolls={false} background={GlobalColors.white}>
      <PageScroll
        ref={scroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <KycLogo />
        <View style={styles.titleRow}>
          <Touchable aria-label="Close KYC details" hitSlop={12} onPress={leave}>
            <Icon name="ion:arrow-back" size={24} color={GlobalColors['slate-gray'][900]} />
          </Touchable>
          <Animated.View style={[styles.title, { opacity: titleOpacity }]}>
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              {page.stepTitle}
            </Text>
          </Animated.View>
        </View>
        <Animated.View style={[styles.body, { transform: [{ translateX: bodyOffset }] }]}>
          {page.fields.map(({ label, value }) => (
            <LabeledBorderInput
              key={label}
              label={label}
              value={value}
              editable={false}
              isRequired={false}
            />
          ))}
          <UploadedDocuments documents={page.documents} />
        </Animated.View>
        <RegularButton size="M" label={nextPage ? 'Next' : 'Back'} onPress={handleNext} />
        <EncryptionNote />
      </PageScroll>
    </Screen>
  );
}

const NoData = () => (
  <Screen scrolls={false} background={GlobalColors.white} style={styles.empty}>
    <Text defaultStyle={TextStyles.Paragraph.Regular.M} color="dim">
      No data available
    </Text>
  </Screen>
);

const styles = StyleSheet.create({
  page: {
    gap: Space.S9,
    paddingTop: Space.S6,
    paddingBottom: Space.S9,
    paddingHorizontal: Space.S7,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  title: { flex: 1 },
  body: { gap: Space.S7 },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
