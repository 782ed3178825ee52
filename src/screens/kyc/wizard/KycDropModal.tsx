/*
 * Asks for confirmation in a card over a veil, with a picture of the benefit, two answers and a
 * link to support. It holds no open state: the buttons only report the choice, and the parent has
 * to set `visible` to false. Tapping the backdrop, going back and pressing "No" all count as
 * staying. The only state is for the picture, whose size depends on both the card's width and the
 * image's own proportions.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Backdrop } from '@/components/common/sheets/Backdrop';
import { Layer } from '@/components/common/sheets/Layer';
import { Touchable } from '@/components/common/Touchable';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /**
   * Closed unless the parent says otherwise.
   */
  visible?: boolean;
  /** The user wants to leave. */
  onConfirm?(): void;
  /** The user wants to stay. */
  onCancel?(): void;
  /**
   * Separate from the two answers: asking for support neither confirms nor cancels the leaving.
   */
  callSupport?(): void;
}

/**
 * The path is appended without a slash, so `ASSET_HOST` has to end with one.
 */
const BENEFIT_PICTURE = `${ASSET_HOST}app/images/plg+modals/benefit-kyc-drop-modal.png`;

/** Asks whether the user really wants to leave an unfinished KYC. */
export function KycDropModal({ visible = false, onConfirm, onCancel, callSupport }: Props) {
  const { theme } = useTheme();
  // Height divided by width, known once the picture has loaded. Until then it is 0, which makes
  // the computed height 0 too, and the `||` falls back to 155.
  const [ratio, setRatio] = useState(0);
  // The picture's width, 104 less than the card's; before the first layout it is 0, and 224 is
  // used. A card of 400 gives 296, and with a ratio of 0.5 the height becomes 148. The card's own
  // width comes from its parent and `maxWidth`, not from the picture, so resizing the picture
  // doesn't change the measurement.
  const [width, setWidth] = useState(0);

  return (
    <Layer isOpen={visible} label="Leave KYC" animationType="slide" onBack={onCancel}>
      <View style={styles.layer}>
        <Backdrop onPress={onCancel} style={styles.veil} />
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - 104)}
          style={[styles.card, { backgroundColor: Color.Canvas.alternate[theme] }]}
        >
          <Text role="heading" defaultStyle={TextStyles.Paragraph.Medium.M} style={styles.heading}>
            {'Are you sure you want to miss\nthe benefit?'}
          </Text>
          <Picture
            uri={BENEFIT_PICTURE}
            onLoad={(size) => setRatio(size.height / size.width)}
            style={{ width: width || 224, height: ratio * width || 155 }}
          />
          <View style={styles.buttons}>
            <RegularButton size="M" width={110} label="No" onPress={onCancel} />
            <RegularButton size="M" width={110} style="secondary" label="Yes" onPress={onConfirm} />
          </View>
          <Touchable
            hitSlop={10}
            onPress={callSupport}
            style={[styles.support, { borderColor: Color.Icon.mid[theme] }]}
          >
            <Svg icon="phone" size={12} strokeWidth={1.5} />
            <Text defaultStyle={TextStyles.Paragraph.Regular.S}>Call support</Text>
          </Touchable>
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Space.S7 },
  veil: { backgroundColor: 'rgba(238, 238, 238, 0.9)' },
  card: {
    alignItems: 'center',
    gap: Space.S8,
    width: '100%',
    maxWidth: 440,
    paddingVertical: Space.S9,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius['2XL'],
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
  },
  heading: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Space.S6 },
  support: { flexDirection: 'row', alignItems: 'center', gap: Space.S4, borderBottomWidth: 0.4 },
});
