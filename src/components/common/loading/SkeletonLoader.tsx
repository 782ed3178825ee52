/*
 * Draws a grey box in the size and position its props give, with a shimmer moving across it.
 */
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Shimmer } from '@/platform/views/Shimmer';

/**
 * The props object itself serves as the style. `memo` compares these values one by one, so
 * unchanged ones cause no new render.
 */
type Layout = Pick<
  ViewStyle,
  | 'width'
  | 'height'
  | 'borderRadius'
  | 'marginTop'
  | 'marginLeft'
  | 'marginRight'
  | 'marginBottom'
  | 'marginVertical'
  | 'marginHorizontal'
  | 'alignSelf'
  | 'alignItems'
  | 'justifyContent'
  | 'gap'
  | 'left'
>;

const COLOURS = { base: '#e0e0e0', highlight: '#f0f0f0' };

/** A shimmering placeholder for text, an image or a card that is loading. */
export const SkeletonLoader = memo(function SkeletonLoader(layout: Layout) {
  return (
    <View style={[layout, { overflow: 'hidden', backgroundColor: COLOURS.base }]}>
      <Shimmer colours={COLOURS} duration={1000} />
    </View>
  );
});
