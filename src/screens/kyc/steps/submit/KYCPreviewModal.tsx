/*
 * Shows the KYC details held in the store as a review page, with one block per section from
 * `reviewSections` and a submit button below them. It keeps no state of its own: the parent opens
 * and closes it through `visible`, runs the submission and reports its progress as `isBusy`.
 * Meanwhile the pencils and the submit button are disabled, while the close icon goes on working.
 * Editing bypasses the parent and goes to the store, so the parent only learns that the page wants
 * to close.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Touchable } from '@/components/common/Touchable';
import { ProfileHeader } from '@/components/kyc/ProfileHeader';
import type { KYCStepKey } from '@/constants/kyc';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { editStep, selectKYCState } from '@/store/userKYC/userKYC';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ReviewSectionView } from './ReviewSectionView';
import { reviewSections } from './reviewSections';

interface Props {
  visible: boolean;
  /** A submission is running: nothing can be edited or submitted meanwhile. */
  isBusy: boolean;
  onRequestClose(): void;
  submitKYC(): void;
}

/** Lists everything that is about to be submitted, with a way back to each step. */
export function KYCPreviewModal({ visible, isBusy, onRequestClose, submitKYC }: Props) {
  const dispatch = useAppDispatch();
  // `tpdData` can be null, and `reviewSections` then gives an empty list: the page shows its
  // header, titles and button without a section.
  const { tpdData, userDocs } = useAppSelector(selectKYCState);

  // Has the store reopen the chosen step, then closes the review, which would otherwise go on
  // covering the step that the user wants to change.
  function edit(step: KYCStepKey) {
    dispatch(editStep({ step }));
    onRequestClose();
  }

  return (
    <PageLayer isOpen={visible} label="Review your KYC" onBack={onRequestClose}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ProfileHeader
          initials={tpdData?.name}
          renderLeftIcon={() => (
            <Touchable aria-label="Close review" hitSlop={12} onPress={onRequestClose}>
              <Icon name="close" size={24} color={GlobalColors['slate-gray'][900]} />
            </Touchable>
          )}
        />
        <View style={styles.content}>
          <View style={styles.titles}>
            <Text defaultStyle={TextStyles.Eyebrow.S} color="dim">
              ALMOST THERE...
            </Text>
            <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
              Submit your KYC for approval
            </Text>
          </View>
          {reviewSections(tpdData, userDocs).map((section) => (
            <ReviewSectionView
              key={section.stepKey}
              section={section}
              disabled={isBusy}
              onEdit={() => edit(section.stepKey)}
            />
          ))}
          <RegularButton
            size="M"
            aria-label="Submit KYC"
            label={isBusy ? '' : 'Submit KYC'}
            showActivityIndicator={isBusy}
            disabled={isBusy}
            onPress={submitKYC}
          />
        </View>
      </ScrollView>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S9, padding: Space.S7, paddingBottom: Space.S9 },
  titles: { gap: Space.S4 },
});
