import { StyleSheet } from 'react-native';
import { Figure, type FigureProps } from '@/components/common/text/Figure';
import { TextStyles } from '@/theme/typography';

/** A figure of a holding. Several share a row. */
export const CardFigure = (figure: FigureProps) => (
  <Figure
    labelStyle={TextStyles.Compact.Medium['2XS']}
    valueStyle={TextStyles.Paragraph.Regular.S}
    valueColor="mid"
    style={styles.figure}
    {...figure}
  />
);

const styles = StyleSheet.create({ figure: { flex: 1 } });
