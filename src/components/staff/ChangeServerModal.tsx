import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { useAction } from '@/hooks/useAction';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { showToast } from '@/platform/toast';
import { endSession } from '@/services/session/endSession';
import { LoginService } from '@/services/session/LoginService';
import { ENVIRONMENTS } from '@/settings/environments';
import { legacyColors } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { confirmServerChange, switchServer } from './switchServer';

const SERVERS = ['UAT', 'INDIA', 'PROD'] as const;

interface Props {
  show: boolean;
  /** Called with false when the closing animation has finished. */
  setShow(show: boolean): void;
}

/** Lets staff sign out and switch to another environment. */
export function ChangeServerModal({ show, setShow }: Props) {
  return show && <ServerSheet onClosed={() => setShow(false)} />;
}

function ServerSheet({ onClosed }: { onClosed(): void }) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(true);
  const [current] = useState(() => ZEF_ENDPOINT);
  const close = () => setIsOpen(false);

  const [changeTo] = useAction(
    async (base: string) => {
      if (await LoginService.logout()) await endSession(() => switchServer(base, close));
    },
    { onError: () => showToast('error', 'Something went wrong') },
  );

  return (
    <Sheet
      isOpen={isOpen}
      label="Change Server Endpoint"
      onPressOutside={close}
      onBack={close}
      onClosed={onClosed}
      duration={400}
      padding={Space.S9}
      style={styles.sheet}
    >
      <Text defaultStyle={TextStyles.Title.XS} role="heading" style={styles.title}>
        Change Server Endpoint
      </Text>
      {SERVERS.map((name) => {
        const base = ENVIRONMENTS[name].main;
        const isCurrent = base === current;
        const textStyle = isCurrent ? styles.current : { color: Color.Text.mid[theme] };
        return (
          <Touchable
            key={name}
            aria-pressed={isCurrent}
            onPress={() => confirmServerChange(current, name, () => changeTo(base))}
            style={styles.row}
          >
            <Text defaultStyle={TextStyles.Paragraph.Regular.M} style={textStyle}>
              {name}
            </Text>
            <Text defaultStyle={TextStyles.Compact.Regular.XS} style={textStyle}>
              {base}
            </Text>
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: Space.S5 },
  title: { marginBottom: Space.S5 },
  row: { gap: Space.S3, paddingVertical: Space.S5 },
  current: { color: legacyColors.primary, fontWeight: '600' },
});
