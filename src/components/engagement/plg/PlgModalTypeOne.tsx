/*
 * Shows a dashed card with a headline, an image, a text and two answers over a light backdrop. The
 * image's size combines two measurements that arrive independently: the width of the scroll area
 * from layout, and the picture's natural size from a request. Defaults stand in until they are
 * known. The card never closes itself: it reports presses through its callbacks, and its owner
 * changes `visible`.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Backdrop } from '@/components/common/sheets/Backdrop';
import { Layer } from '@/components/common/sheets/Layer';
import { Touchable } from '@/components/common/Touchable';
import { useRequest } from '@/hooks/useRequest';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { readPictureSize } from '../notification/pictureSize';

interface Props {
  visible?: boolean;
  /** The headline. */
  label1?: string;
  /** The text under the image. */
  label2?: string;
  imageUri?: string;
  /** How much narrower than the card the image is. */
  imagePadding?: number;
  /** Called by "No". */
  onCancel?(): void;
  /** Called by "Yes". */
  onConfirm?(): void;
  /** Called on the system back action and on a tap outside the card. */
  onClose?(): void;
  /** The support link is hidden without it. */
  callSupport?(): void;
}

/** Used until the card and the image have been measured. */
const DEFAULT_IMAGE_SIZE = { width: 224, height: 155 };
/**
 * One width for both buttons keeps them equal despite their different labels.
 */
const BUTTON_WIDTH = 110;

/** The retention card: asks a user who is about to leave a product's page to confirm. */
export const PlgModalTypeOne = memo(function PlgModalTypeOne({
  visible = false,
  label1 = '',
  label2 = '',
  imageUri = '',
  imagePadding = 104,
  onCancel,
  onConfirm,
  onClose,
  callSupport,
}: Props) {
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  // Stays 0 until the first layout. The measured width includes the horizontal padding of the
  // scrolled content.
  const [contentWidth, setContentWidth] = useState(0);
  // A card that is mounted but hidden, or has no image, measures nothing.
  const { data: size } = useRequest(readPictureSize, [imageUri], {
    enabled: visible && imageUri !== '',
  });

  // A card narrower than `imagePadding` gives 0 instead of a negative width, and 0 selects the
  // default below.
  const width = Math.max(contentWidth - imagePadding, 0);
  // Height over width, the inverse of a style's `aspectRatio`. A missing size or a width of 0
  // gives 0, so there is no division by zero.
  const ratio = size?.width ? size.height / size.width : 0;
  // A measured width of 343 with a padding of 150 gives 193, and a 400 by 200 picture then gets a
  // height of 96.5. The `||` matters, since 0 means "not known yet" and must select the default,
  // which `??` would not do. If only the card has been measured, the width is computed and the
  // height is still the default.
  const imageSize = {
    width: width || DEFAULT_IMAGE_SIZE.width,
    height: ratio * width || DEFAULT_IMAGE_SIZE.height,
  };

  // The layer takes its label from the text, or from the headline if there is no text. The
  // backdrop precedes the card, so the card lies above it and a tap on the card does not count as
  // one outside. Dismissing and answering "No" have separate callbacks, so the owner can tell them
  // apart.
  return (
    <Layer isOpen={visible} label={label2 || label1} animationType="slide" onBack={onClose}>
      <View
        style={[styles.centre, { paddingTop: top + Space.S7, paddingBottom: bottom + Space.S7 }]}
      >
        <Backdrop onPress={onClose} style={styles.backdrop} />
        <View
          style={[
            styles.card,
            {
              borderColor: Color.Stroke.opacity[400][theme],
              backgroundColor: Color.Canvas.alternate[theme],
            },
          ]}
        >
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={styles.content}
            onLayout={({ nativeEvent }) => setContentWidth(nativeEvent.layout.width)}
          >
            <View style={styles.section}>
              {label1 !== '' && (
                <Text
                  role="heading"
                  defaultStyle={TextStyles.Title.XS}
                  color="link.default"
                  style={styles.centredText}
                >
                  {label1}
                </Text>
              )}
              {imageUri !== '' && <Picture uri={imageUri} style={imageSize} />}
              {label2 !== '' && (
                <Text
                  defaultStyle={TextStyles.Paragraph.Medium.M}
                  color="mid"
                  style={styles.centredText}
                >
                  {label2}
                </Text>
              )}
            </View>
            <View style={styles.section}>
              <View style={styles.buttons}>
                <RegularButton size="S" width={BUTTON_WIDTH} label="No" onPress={onCancel} />
                <RegularButton
                  size="S"
                  style="secondary"
                  width={BUTTON_WIDTH}
                  label="Yes"
                  onPress={onConfirm}
                />
              </View>
              {callSupport && <SupportLink onPress={callSupport} />}
            </View>
          </ScrollView>
        </View>
      </View>
    </Layer>
  );
});

/**
 * The icon and the bottom border, which serves as an underline, share one color. The hit slop
 * widens the touch area of this small link by 12 on each side.
 */
function SupportLink({ onPress }: { onPress(): void }) {
  const { theme } = useTheme();
  const color = Color.Text.mid[theme];
  return (
    <Touchable hitSlop={12} onPress={onPress} style={[styles.support, { borderColor: color }]}>
      <Svg icon="phone" size={12} strokeWidth={1.5} stroke={color} />
      <Text defaultStyle={TextStyles.Paragraph.Regular['2XS']} color="mid">
        Call support
      </Text>
    </Touchable>
  );
}

/**
 * The card may shrink below the height of its content, so on a short screen the content scrolls
 * inside it instead of running past the window's padding.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(211, 211, 211, 0.9)' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Space.S7 },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 480,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: Radius.XL,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
  },
  content: { gap: Space.S9, paddingVertical: Space.S9, paddingHorizontal: Space.S7 },
  section: { alignItems: 'center', gap: Space.S7 },
  centredText: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Space.S7 },
  support: { flexDirection: 'row', alignItems: 'center', gap: Space.S3, borderBottomWidth: 1 },
});
