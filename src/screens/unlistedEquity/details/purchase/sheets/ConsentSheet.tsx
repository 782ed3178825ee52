import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import logo from '@/assets/images/logo-stacked-dark.png';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { Checkbox } from '@/components/common/selection/Checkbox';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Touchable } from '@/components/common/Touchable';
import { useAction } from '@/hooks/useAction';
import { productHeader } from '@/http/productHost';
import { showAlert } from '@/platform/alert';
import { Colors } from '@/theme/appStyles';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface FooterProps {
  isOpen: boolean;
  /** The share's ISIN. */
  product: string;
  type: 'highRiskStock' | 'obTransaction';
  acceptLabel: string;
  /** Called just before the consent is sent. */
  onAccept?(): void;
  /** Called once the consent is stored, unless the sheet was closed meanwhile. */
  onConsent(): void;
  onClose(): void;
}

interface Props extends FooterProps {
  onBack(): void;
  /** The text that the user consents to. */
  children: ReactNode;
}

const TITLE = 'Please Note';
const NOT_STORED = 'Something went wrong, unable to store the consent.';

/** A full-screen risk notice that stores the user's consent. */
export function ConsentSheet({ onBack, children, ...footer }: Props) {
  const { theme } = useTheme();
  const { isOpen, product, onClose } = footer;

  // The layer keeps its content while it slides out, so a quick reopening needs a new key.
  const [showing, setShowing] = useState({ isOpen, count: 0 });
  if (showing.isOpen !== isOpen) setShowing({ isOpen, count: showing.count + (isOpen ? 1 : 0) });

  return (
    <PageLayer isOpen={isOpen} label={TITLE} onBack={onBack}>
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
        <Footer key={`${product} ${showing.count}`} {...footer} />
      </View>
    </PageLayer>
  );
}

function Footer({ isOpen, product, type, acceptLabel, onAccept, onConsent, onClose }: FooterProps) {
  const { theme } = useTheme();
  const [isUnderstood, setIsUnderstood] = useState(true);

  const isShown = useRef(isOpen);
  useLayoutEffect(() => {
    isShown.current = isOpen;
    return () => {
      isShown.current = false;
    };
  }, [isOpen]);

  const [acceptConsent, isSending] = useAction(
    async () => {
      if (!isShown.current) return;
      onAccept?.();
      const { data } = await UnlistedEquityService.setConsent({
        headers: productHeader(product),
        data: { consent: true, type },
      });
      if (!isShown.current) return;
      if (data.successs) onConsent();
      else showAlert('', data.error || NOT_STORED);
    },
    { onError: () => isShown.current && showAlert('', NOT_STORED) },
  );

  return (
    <View style={[styles.footer, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <Pressable
        role="checkbox"
        aria-checked={isUnderstood}
        onPress={() => setIsUnderstood(!isUnderstood)}
        style={styles.understood}
      >
        <Checkbox status={isUnderstood ? 'active' : 'inactive'} />
        <Text defaultStyle={TextStyles.Paragraph.Medium.M}>I understand</Text>
      </Pressable>
      <View style={styles.actions}>
        <View style={styles.action}>
          <RegularButton size="M" style="secondary" label="Close" onPress={onClose} />
        </View>
        <View style={styles.action}>
          {/* Not a `RegularButton`, which turns grey when disabled: this one only fades. */}
          <Touchable
            aria-busy={isSending}
            disabled={!isUnderstood}
            onPress={() => acceptConsent()}
            style={[
              styles.accept,
              { backgroundColor: Color.Fill.brand.primary[theme] },
              !isUnderstood && styles.disabled,
            ]}
          >
            <Text color="on-primary.default" defaultStyle={TextStyles.Paragraph.Medium.M}>
              {acceptLabel}
            </Text>
            {isSending && <ActivityIndicator color={Color.Icon['on-primary'].default[theme]} />}
          </Touchable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Space.S7,
    backgroundColor: Colors.secondary,
  },
  logo: { width: 70, height: 60 },
  title: { flex: 1, textAlign: 'center' },
  // As wide as the logo, which centres the title.
  close: { width: 70, alignItems: 'flex-end', paddingVertical: Space.S6 },
  body: { flex: 1, margin: Space.S7, borderWidth: 1, borderRadius: Radius.L },
  bodyContent: { gap: Space.S7, padding: Space.S7 },
  footer: { gap: Space.S3, padding: Space.S7, paddingTop: Space.S3 },
  understood: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    paddingVertical: Space.S6,
  },
  actions: { flexDirection: 'row', gap: Space.S6 },
  action: { flex: 1 },
  accept: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S4,
    height: 48,
    borderRadius: Radius.ROUND,
  },
  disabled: { opacity: 0.5 },
});
