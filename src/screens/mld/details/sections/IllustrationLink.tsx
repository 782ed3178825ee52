import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Picture } from '@/components/common/Picture';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Touchable } from '@/components/common/Touchable';
import { ASSET_HOST } from '@/settings/company';
import Colors from '@/theme/palette';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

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
      <Link label={label} onPress={() => setIsOpen(true)} />
      <PageLayer isOpen={isOpen} label={title} onBack={close}>
        <Touchable aria-label="Close illustration" onPress={close} style={styles.closeIcon}>
          <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
        </Touchable>
        <ScrollView contentContainerStyle={styles.content}>
          <Picture uri={`${ASSET_HOST}${path}`} alt={alt} style={styles.picture} />
          <Link label="Close" onPress={close} />
        </ScrollView>
      </PageLayer>
    </>
  );
}

function Link({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <Touchable hitSlop={12} onPress={onPress} style={styles.link}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.linkText}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  linkText: { color: Colors.secondary, textDecorationLine: 'underline' },
  closeIcon: { alignSelf: 'flex-end', margin: Space.S4, padding: 10 },
  content: { alignItems: 'center', gap: Space.S7, paddingBottom: Space.S9 },
  picture: { width: '100%', aspectRatio: 340 / 650, maxHeight: 650 },
});
