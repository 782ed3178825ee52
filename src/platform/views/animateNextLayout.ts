import { LayoutAnimation, type View } from 'react-native';

const { easeInEaseOut } = LayoutAnimation.Types;

const UNFOLDING = {
  duration: 300,
  create: { type: easeInEaseOut, property: LayoutAnimation.Properties.opacity },
  update: { type: easeInEaseOut },
};

/**
 * Call it before the change: what the view gets fades in, what moves glides to its new place, and
 * what the view loses goes at once.
 */
export const animateNextLayout: (view: View | null) => void = () =>
  LayoutAnimation.configureNext(UNFOLDING);
