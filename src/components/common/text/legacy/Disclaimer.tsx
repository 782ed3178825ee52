/*
 * Shows a product's disclaimer under a heading, open from the start. The chevron, present only
 * with `showButton`, is the sole way to collapse it; without it the text stays in view.
 */
import { useState } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { AppStyles } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import { Icon } from '../../Icon';
import { useDisclaimer } from '../useDisclaimer';

interface Props {
  mode: string;
  loading?: boolean;
  /** Shows the chevron that collapses the text. */
  showButton?: boolean;
  textColor?: ColorValue;
  backgroundColor?: ColorValue;
}

export function Disclaimer({
  mode,
  loading = false,
  showButton = false,
  textColor = 'gray',
  backgroundColor = 'white',
}: Props) {
  const text = useDisclaimer(mode);
  const [isOpen, setIsOpen] = useState(true);
  // Returned after the hooks, which must run on each render. The component stays mounted
  // meanwhile, so a text that was collapsed before loading is still collapsed after it.
  if (loading || text === '') return null;

  return (
    <View style={[styles.block, { backgroundColor }]}>
      <View style={styles.header}>
        <TextComponent style={[AppStyles.heading1, styles.heading]}>Disclaimer</TextComponent>
        {showButton && (
          <Pressable
            role="button"
            aria-label="Disclaimer"
            aria-expanded={isOpen}
            onPress={() => setIsOpen(!isOpen)}
          >
            <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={25} color="black" />
          </Pressable>
        )}
      </View>
      {isOpen && <TextComponent style={[styles.text, { color: textColor }]}>{text}</TextComponent>}
    </View>
  );
}

/**
 * The padding of 10 makes up for the margin of -10, so the background extends sideways while the
 * text is not shifted by it.
 */
const styles = StyleSheet.create({
  block: {
    alignSelf: 'flex-end',
    marginHorizontal: -10,
    paddingTop: 15,
    paddingBottom: 10,
    paddingHorizontal: 10,
  },
  header: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  heading: { flex: 1, fontWeight: '600' },
  text: { marginTop: 10, fontSize: 10 },
});
