/*
 * Draws one centred, rounded placeholder of the height the caller asks for, at 90% of the width on
 * the tab and full width on a page.
 */
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Radius } from '@/theme/tokens';
import type { FdDesign } from './design';

interface Props {
  design: FdDesign;
  height: number;
}

/** Stands for a section that is loading. */
export const SectionSkeleton = ({ design, height }: Props) => (
  <SkeletonLoader
    width={design === 'tab' ? '90%' : '100%'}
    height={height}
    borderRadius={Radius.M}
    alignSelf="center"
  />
);
