/*
 * Draws a coloured card with a background picture, an optional title and body, and an optional
 * arrow. The text area and the arrow are separate press targets that call the same
 * `defaultAction`. The arrow floats over the right edge, so the text area has to reserve room for
 * it.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { IconButton } from '../buttons/IconButton';
import { Picture } from '../Picture';

interface Props {
  title?: string;
  body?: string;
  /** Any value other than "default" hides the arrow. */
  layout?: string;
  /** Called when the card or its arrow is pressed. */
  defaultAction?(): void;
}

/**
 * No slash is added after the host, so `ASSET_HOST` has to end with one.
 */
const PATTERN = `${ASSET_HOST}app/images/highlight+card/Pattern+Circles.png`;

/** A call-to-action card in the brand colour. */
export const HighlightCard = memo(function HighlightCard({
  title = '',
  body = '',
  layout = 'default',
  defaultAction,
}: Props) {
  const { theme } = useTheme();
  const color = Color.Text.static['always-white'][theme];
  const hasArrow = layout === 'default';

  // The picture comes first so that the text and the arrow are painted over it. Without an action
  // the text area has no button role. The arrow is marked as repeated because it does the same as
  // the text area.
  return (
    <View style={[styles.card, { backgroundColor: Color.Fill.brand.primary[theme] }]}>
      <Picture uri={PATTERN} fit="cover" style={StyleSheet.absoluteFill} />
      <Pressable
        role={defaultAction && 'button'}
        onPress={defaultAction}
        style={[styles.content, hasArrow && styles.besideArrow]}
      >
        {title !== '' && (
          <Text defaultStyle={TextStyles.Title['3XS']} style={{ color }}>
            {title}
          </Text>
        )}
        {body !== '' && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={{ color }}>
            {body}
          </Text>
        )}
      </Pressable>
      {hasArrow && (
        <View style={styles.arrow}>
          <IconButton
            size="XS"
            icon="arrow-narrow-right"
            color="always-white"
            isRepeated
            onPress={defaultAction}
          />
        </View>
      )}
    </View>
  );
});

/**
 * Has to stand above `styles`, which reads it while the module loads.
 */
const ARROW_SIZE = 24;

/**
 * The minimum height fits the arrow with padding above and below it, even if there is no text. The
 * right padding adds up the arrow's offset from the edge, its width and a gap before the text.
 * `box-none` lets presses above and below the arrow through to the text area beneath.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Radius.XL },
  content: { paddingVertical: Space.S9, paddingHorizontal: Space.S7 },
  besideArrow: {
    justifyContent: 'center',
    minHeight: Space.S9 + ARROW_SIZE + Space.S9,
    paddingRight: Space.S7 + ARROW_SIZE + Space.S7,
  },
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: Space.S7,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
