import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Shimmer } from '@/platform/views/Shimmer';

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

/** Stands in the place of a text, a picture or a card while its data loads. */
export const SkeletonLoader = memo(function SkeletonLoader(layout: Layout) {
  return (
    <View style={[layout, { overflow: 'hidden', backgroundColor: COLOURS.base }]}>
      <Shimmer colours={COLOURS} duration={1000} />
    </View>
  );
});
