/*
 * Shows a help text beside an icon when the icon is tapped. The tap measures where the icon is in
 * the window, because the bubble is drawn in a separate layer and can't be laid out relative to
 * it. The measured position is stored first and the layer opened with it. The bubble ignores
 * touches, so a tap on it reaches the overlay behind, which closes the layer.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '@/components/common/sheets/Layer';
import { Touchable } from '@/components/common/Touchable';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  icon: ReactNode;
  content: string;
  maxWidth?: number;
}

/** An icon that shows a bubble of text at its left. Any tap hides the bubble again. */
export function IconTooltip({ icon, content, maxWidth = 250 }: Props) {
  const { width } = useWindowDimensions();
  // The view must stay `collapsable={false}`: Android may otherwise drop it from the native tree,
  // leaving nothing to measure.
  const anchor = useRef<View>(null);
  const [isVisible, setIsVisible] = useState(false);
  const [position, setPosition] = useState({ top: 0, right: 0 });

  const show = () =>
    anchor.current?.measure((_x, _y, _width, _height, pageX, pageY) => {
      // `right` counts from the window's right edge: with a width of 390 and an icon at 300, it is
      // 90, so the bubble ends where the icon begins and grows to the left.
      setPosition({ top: pageY + 10, right: width - pageX });
      // With an empty text the layer stays closed, as there would be only an empty bubble.
      setIsVisible(content !== '');
    });
  const hide = () => setIsVisible(false);

  return (
    <View ref={anchor} collapsable={false}>
      <Touchable aria-label="Help" hitSlop={12} pressedOpacity={0.7} onPress={show}>
        {icon}
      </Touchable>
      <Layer isHarmless isOpen={isVisible} label="Help" animationType="fade" onBack={hide}>
        <Pressable role="button" aria-label="Close" onPress={hide} style={styles.overlay} />
        <View style={[styles.bubble, position, { maxWidth }]}>
          <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="static.always-white">
            {content}
          </Text>
        </View>
      </Layer>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, cursor: 'auto' },
  bubble: {
    position: 'absolute',
    padding: Space.S6,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.L,
    backgroundColor: GlobalColors.black,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
