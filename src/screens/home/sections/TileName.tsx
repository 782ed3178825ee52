import { ShortText } from '@/components/common/text/ShortText';
import { TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';

/** A product's name, cut to what fits on one line of a tile. */
export const TileName = ({ children = MISSING }: { children?: string }) => (
  <ShortText length={14} defaultStyle={TextStyles.Compact.Medium.S} numberOfLines={1}>
    {children}
  </ShortText>
);
