/** The home screen's tab and pages of their own show the sections a little differently. */
export type FdDesign = 'tab' | 'page';

export interface FdSectionProps {
  design: FdDesign;
  /** Shows a skeleton instead. */
  fdLoader: boolean;
}
