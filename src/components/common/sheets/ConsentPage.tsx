import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import logo from '@/assets/images/logo-stacked-dark.png';
import { legacyColors } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { Icon } from '../Icon';
import { Checkbox } from '../selection/Checkbox';
import { Touchable } from '../Touchable';
import { PageLayer } from './PageLayer';
import { type SheetAction, SheetActionButton } from './SheetActionButton';

interface Props {
  isOpen: boolean;
  isUnderstood: boolean;
  setIsUnderstood(isUnderstood: boolean): void;
  acceptLabel: string;
  onAccept: SheetAction;
  onClose(): void;
  /** Called on the system back action. Defaults to `onClose`. */
  onBack?(): void;
  /** The text that the user consents to. */
  children: ReactNode;
}

const TITLE = 'Please Note';

/** A full-screen risk notice, which can be accepted while "I understand" is ticked. */
export function ConsentPage({
  isOpen,
  isUnderstood,
  setIsUnderstood,
  acceptLabel,
  onAccept,
  onClose,
  onBack,
  children,
}: Props) {
  const { theme } = useTheme();
  return (
    <PageLayer isOpen={isOpen} label={TITLE} onBack={onBack ?? onClose}>
      <View style={[styles.page, { backgroundColor: Color.Fill.default[theme] }]}>
        <View style={styles.header}>
          <Image source={logo} resizeMode="contain" aria-hidden style={styles.logo} />
          <Text
            role="heading"
            color="static.always-white"
            defaultStyle={TextStyles.Compact.Bold.L}
            style={styles.title}
          >
            {TITLE}
          </Text>
          <Touchable aria-label="Close the note" onPress={onClose} style={styles.close}>
            <Icon name="close" size={24} color={Color.Icon.static['always-white'][theme]} />
          </Touchable>
        </View>
        <ScrollView
          style={[styles.body, { borderColor: Color.Stroke.default[theme] }]}
          contentContainerStyle={styles.bodyContent}
        >
          {children}
        </ScrollView>
        <View style={styles.footer}>
          <Pressable
            role="checkbox"
            aria-checked={isUnderstood}
            onPress={() => setIsUnderstood(!isUnderstood)}
            style={styles.understood}
          >
            <Checkbox status={isUnderstood ? 'active' : 'inactive'} />
            <Text defaultStyle={TextStyles.Paragraph.Medium.S}>I understand</Text>
          </Pressable>
          <View style={styles.actions}>
            <View style={styles.action}>
              <RegularButton
                size="M"
                style="secondary"
                label="Close"
                buttonStyle={styles.narrowButton}
                onPress={onClose}
              />
            </View>
            <View style={styles.action}>
              <SheetActionButton
                isOpen={isOpen}
                label={acceptLabel}
                disabled={!isUnderstood}
                action={onAccept}
              />
            </View>
          </View>
        </View>
      </View>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Space.S7,
    borderTopLeftRadius: Radius.L,
    borderTopRightRadius: Radius.L,
    backgroundColor: legacyColors.secondary,
  },
  logo: { width: 70, height: 60 },
  title: { flex: 1, textAlign: 'center' },
  // As wide as the logo, which centres the title.
  close: { width: 70, alignItems: 'flex-end', paddingVertical: Space.S6 },
  // No taller than its text.
  body: { flexGrow: 0, flexShrink: 1, margin: Space.S6, borderWidth: 1, borderRadius: Radius.L },
  bodyContent: { gap: Space.S7, padding: Space.S7 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Space.S5,
    marginTop: 'auto',
    padding: Space.S6,
    backgroundColor: `${legacyColors.secondary}1A`,
  },
  understood: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    gap: Space.S5,
    paddingRight: Space.S3,
  },
  // They take a row of their own where the labels wouldn't fit beside the tick.
  actions: { flexDirection: 'row', flexGrow: 1, flexBasis: 220, gap: Space.S5 },
  action: { flex: 1 },
  narrowButton: { paddingHorizontal: 0 },
});
