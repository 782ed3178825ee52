import { Figure, type FigureProps } from '@/components/common/text/Figure';
import { TextStyles } from '@/theme/typography';

interface Props extends FigureProps {
  /** The largest figure of its card. */
  isMain?: boolean;
}

const { Bold, Medium } = TextStyles.Paragraph;

export const LabelledAmount = ({ isMain = false, ...figure }: Props) => (
  <Figure
    labelStyle={TextStyles.Compact.Regular.S}
    labelColor="dim"
    valueStyle={isMain ? Bold['2XL'] : Medium.M}
    {...figure}
  />
);
