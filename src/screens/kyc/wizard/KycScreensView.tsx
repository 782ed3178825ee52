import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { STEP_COUNT } from '@/constants/kyc';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useAppSelector } from '@/store/store';
import { isNonResident } from '@/store/userKYC/completeness';
import type { KYCStepEntry } from '@/store/userKYC/kycState';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { stepStyles } from '../steps/step';
import { CustomProgressBar } from './CustomProgressBar';
import { IconTooltip } from './IconTooltip';
import { ASSISTANCE, stepHelp } from './stepHelp';

interface Props {
  currentStep?: KYCStepEntry;
  /** Shows placeholders. The step is unmounted meanwhile, and starts afresh. */
  isLoading?: boolean;
  children: ReactNode;
}

/** The card around a step: progress, title and help. */
export function KycScreensView({ currentStep, isLoading = false, children }: Props) {
  return (
    <View style={styles.content}>
      <CustomProgressBar />
      {isLoading ? (
        <StepSkeleton />
      ) : (
        <>
          <StepHeading entry={currentStep} />
          {children}
        </>
      )}
    </View>
  );
}

function stepLine(entry: KYCStepEntry | undefined): string {
  if (!entry) return '';
  return entry.step === 'SUBMIT_KYC'
    ? 'ALMOST THERE...'
    : `Step ${entry.stepOrder} of ${STEP_COUNT}`;
}

function StepHeading({ entry }: { entry?: KYCStepEntry }) {
  const isNri = useAppSelector(({ userKYC }) => isNonResident(userKYC.tpdData));
  const isSubmitted = useAppSelector(({ userKYC }) => userKYC.isSubmitted);
  const isInReview = isSubmitted && entry?.step === 'SUBMIT_KYC';
  const title = isInReview ? 'Your KYC is under review' : entry?.label;
  const heading = isInReview ? title : `${stepLine(entry)}: ${title}`;
  useAnnouncement(entry && entry.stepOrder > 1 ? heading : '');
  return (
    <View style={styles.heading}>
      <View style={styles.titles}>
        {!isInReview && (
          <Text defaultStyle={TextStyles.Eyebrow.S} color="dim">
            {stepLine(entry)}
          </Text>
        )}
        <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
          {title}
        </Text>
      </View>
      <IconTooltip
        icon={<Icon name="octicons:question" size={20} color={GlobalColors['slate-gray'][300]} />}
        content={isInReview ? ASSISTANCE : stepHelp(entry?.step, isNri)}
      />
    </View>
  );
}

function StepSkeleton() {
  return (
    <View aria-busy aria-label="Loading">
      <View style={styles.heading}>
        <View style={styles.titles}>
          <SkeletonLoader width="40%" height={14} borderRadius={Radius.XS} />
          <SkeletonLoader width="80%" height={21} borderRadius={Radius.XS} />
        </View>
        <SkeletonLoader width={20} height={20} borderRadius={Radius.ROUND} />
      </View>
      <View style={stepStyles.stepContainer}>
        {[1, 2, 3, 4].map((field) => (
          <View key={field} style={styles.field}>
            <SkeletonLoader width="40%" height={14} borderRadius={Radius.XS} />
            <SkeletonLoader width="100%" height={42} borderRadius={Radius.L} />
          </View>
        ))}
        <SkeletonLoader width={100} height={48} borderRadius={Radius.ROUND} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: Radius['2XL'],
    backgroundColor: GlobalColors.white,
    overflow: 'hidden',
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    paddingTop: Space.S8,
    paddingBottom: Space.S9,
    paddingHorizontal: Space.S7,
  },
  titles: { flex: 1, gap: Space.S4 },
  field: { gap: Space.S5 },
});
