import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClearOfKeyboard } from '@/platform/views/KeyboardScroll';
import { WebPage, type WebPageProps } from '@/platform/views/WebPage';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { FailedView } from '../StateViews';
import { Touchable } from '../Touchable';
import { PageLayer } from './PageLayer';

interface Props extends Omit<WebPageProps, 'onLoadError'> {
  isOpen: boolean;
  onClose(): void;
  /** Shown in place of `title`, which is then only the accessible name. */
  heading?: string;
  /** Shown between the header and the page. */
  children?: ReactNode;
}

/** A web page on the full screen, under a heading and a close icon. */
export function WebPageLayer({ isOpen, onClose, children, ...props }: Props) {
  const { theme } = useTheme();
  const { title, heading = title, ...page } = props;
  return (
    <PageLayer isOpen={isOpen} label={title} onBack={onClose}>
      <ClearOfKeyboard style={styles.page}>
        <View style={[styles.header, { borderColor: Color.Stroke.default[theme] }]}>
          <Text
            role="heading"
            numberOfLines={1}
            defaultStyle={TextStyles.Title['2XS']}
            style={styles.heading}
          >
            {heading}
          </Text>
          <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
            <Icon name="close" size={24} color={Color.Icon.mid[theme]} />
          </Touchable>
        </View>
        {children}
        {/* The layer outlasts a showing while it slides out; the page must not. */}
        {isOpen && <Page title={title} {...page} />}
      </ClearOfKeyboard>
    </PageLayer>
  );
}

function Page(props: WebPageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <FailedView onRetry={() => setHasFailed(false)} />;
  return <WebPage {...props} onLoadError={() => setHasFailed(true)} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    padding: Space.S4,
    paddingLeft: Space.S7,
    borderBottomWidth: 1,
  },
  heading: { flex: 1 },
  close: { padding: 10 },
});
