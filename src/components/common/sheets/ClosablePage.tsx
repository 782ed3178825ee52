import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { PageLayer } from './PageLayer';

interface Props {
  isOpen: boolean;
  onClose(): void;
  /** The accessible name, and the heading unless there is another. */
  title: string;
  heading?: string;
  /** For web pages that can't start over: see `Layer`. */
  staysWhenCovered?: boolean;
  children: ReactNode;
}

/** A full-screen page over the app, under a heading and a close icon. */
export function ClosablePage({ onClose, title, heading = title, children, ...layer }: Props) {
  return (
    <PageLayer {...layer} label={title} onBack={onClose}>
      <ClearOfKeyboard style={styles.page}>
        <View style={styles.header}>
          <Text
            role="heading"
            numberOfLines={1}
            defaultStyle={TextStyles.Title['2XS']}
            style={styles.heading}
          >
            {heading}
          </Text>
          <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
            <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
          </Touchable>
        </View>
        {children}
      </ClearOfKeyboard>
    </PageLayer>
  );
}

// Always light, as the pages inside are.
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    padding: Space.S4,
    paddingLeft: Space.S7,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
  },
  heading: { flex: 1, color: Color.Text.default.LIGHT },
  close: { padding: 10 },
});
