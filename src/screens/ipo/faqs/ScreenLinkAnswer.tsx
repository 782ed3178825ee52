import { StyleSheet } from 'react-native';
import { ANSWER_STYLE } from '@/components/common/faq/FaqSection';
import type { TabName } from '@/constants/tabNames';
import { NavigationService } from '@/platform/navigation';
import type { RouteName } from '@/services/routeParams';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

interface Props {
  text: string;
  /** The rest of the sentence that begins with "Click here". */
  purpose: string;
  screen: RouteName;
  segment: TabName;
}

/** An answer that ends with a link to another screen. */
export function ScreenLinkAnswer({ text, purpose, screen, segment }: Props) {
  return (
    <TextComponent style={ANSWER_STYLE}>
      {text}{' '}
      <TextComponent
        role="link"
        onPress={() => NavigationService.navigate(screen, { segment })}
        style={styles.link}
      >
        Click here
      </TextComponent>{' '}
      {purpose}
    </TextComponent>
  );
}

const styles = StyleSheet.create({ link: { color: legacyColors.primary, fontWeight: '600' } });
