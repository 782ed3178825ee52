import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  children: ReactNode;
  /** All of them by default. */
  edges?: readonly Edge[];
  /** Without padding. */
  style?: StyleProp<ViewStyle>;
}

const ALL_EDGES: readonly Edge[] = ['top', 'bottom', 'left', 'right'];

/**
 * Keeps its children clear of notches and system bars. The library's `SafeAreaView` learns of them only
 * after it has been drawn, so a page would jump when it opens.
 */
export function SafeArea({ children, edges = ALL_EDGES, style }: Props) {
  const insets = useSafeAreaInsets();
  const space = (edge: Edge) => (edges.includes(edge) ? insets[edge] : 0);
  const padding = {
    paddingTop: space('top'),
    paddingBottom: space('bottom'),
    paddingLeft: space('left'),
    paddingRight: space('right'),
  };
  return <View style={[style, padding]}>{children}</View>;
}
