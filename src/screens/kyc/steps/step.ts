import { StyleSheet } from 'react-native';
import type { RejectRemark } from '@/api/userRecords';
import type { StepStatus } from '@/constants/kyc';
import { GlobalColors, Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';

/** What the wizard passes to every step. */
export interface StepProps {
  status: StepStatus;
  /** The reviewer's reasons, if the step was rejected. */
  remarks?: RejectRemark[];
}

/** How long a step's success sheet is shown before the wizard moves on. */
export const SUCCESS_MS = 1500;

export const stepStyles = StyleSheet.create({
  stepContainer: { gap: Space.S9, paddingHorizontal: Space.S7, paddingBottom: Space.S9 },
  /** Lets a divider reach the card's edges. */
  divider: { marginHorizontal: -Space.S7 },
  /** A sentence that introduces a step. */
  introText: { ...TextStyles.Paragraph.Regular.S, color: GlobalColors['slate-gray'][500] },
  /** A heading inside a step. */
  headingText: { ...TextStyles.Title['3XS'], color: GlobalColors['slate-gray'][900] },
});
