import { LayoutAnimation, type View } from 'react-native';

const { easeInEaseOut } = LayoutAnimation.Types;

const EXPAND_ANIMATION = {
  duration: 300,
  create: { type: easeInEaseOut, property: LayoutAnimation.Properties.opacity },
  update: { type: easeInEaseOut },
};

/**
 * Call before the state change. Added views fade in, moved views animate to their new position,
 * and removed views disappear immediately.
 */
export const animateNextLayout: (view: View | null) => void = () =>
  LayoutAnimation.configureNext(EXPAND_ANIMATION);
