import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppStyles } from '@/theme/appStyles';
import { Icon } from '../Icon';
import { PageLayer } from './PageLayer';

interface Props {
  isOpen: boolean;
  onClose(): void;
  children: ReactNode;
}

/** Shows help content on a full-screen page. */
export function ToolTipModal({ isOpen, onClose, children }: Props) {
  return (
    <PageLayer isHarmless isOpen={isOpen} label="More information" onBack={onClose}>
      <View style={[AppStyles.screen, styles.screen]}>
        <Pressable
          role="button"
          aria-label="Close"
          hitSlop={10}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="close" size={25} color="black" />
        </Pressable>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll}>
          <View style={styles.content}>{children}</View>
        </ScrollView>
      </View>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  screen: { margin: 3 },
  close: { alignSelf: 'flex-end', marginTop: 10, marginRight: 10 },
  scroll: { flex: 1, padding: 5 },
  content: { marginBottom: 50 },
});
