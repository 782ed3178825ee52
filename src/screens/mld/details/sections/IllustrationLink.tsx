import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Diagram } from '@/components/bonds/Diagram';
import { Icon } from '@/components/common/Icon';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Touchable } from '@/components/common/Touchable';
import { Color, Space } from '@/theme/tokens';
import { TextLink } from '../../TextLink';

export interface Illustration {
  /** The viewer's accessible name. */
  title: string;
  /** On the asset host. */
  path: string;
  alt: string;
}

interface Props {
  label: string;
  illustration: Illustration;
}

/** A link, with the full-screen viewer that it opens. */
export function IllustrationLink({ label, illustration: { title, path, alt } }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <TextLink label={label} onPress={() => setIsOpen(true)} />
      <PageLayer isOpen={isOpen} label={title} onBack={close}>
        <Touchable aria-label="Close illustration" onPress={close} style={styles.closeIcon}>
          <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
        </Touchable>
        <ScrollView contentContainerStyle={styles.content}>
          <Diagram path={path} alt={alt} height={650} />
          <TextLink label="Close" onPress={close} />
        </ScrollView>
      </PageLayer>
    </>
  );
}

const styles = StyleSheet.create({
  closeIcon: { alignSelf: 'flex-end', margin: Space.S4, padding: 10 },
  content: { alignItems: 'center', gap: Space.S7, paddingBottom: Space.S9 },
});
