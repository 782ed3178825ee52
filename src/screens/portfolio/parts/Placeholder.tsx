import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Radius } from '@/theme/tokens';

/** Stands for a card that is being loaded. */
export const Placeholder = ({ height = 220 }: { height?: number }) => (
  <SkeletonLoader width="100%" height={height} borderRadius={Radius.XL} />
);
