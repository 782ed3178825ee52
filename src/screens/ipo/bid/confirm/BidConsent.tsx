/*
 * Renders the consent to a bid: a checkbox beside a sentence whose links open the terms and the
 * prospectus. The tick belongs to the parent, which passes its state and the handler that changes
 * it. The component itself remembers just whether the terms are open, so reading them doesn't
 * touch the tick.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openDocument } from '@/components/bonds/sections/openDocument';
import { Icon } from '@/components/common/Icon';
import { TermsPage } from '@/components/common/sheets/TermsPage';
import { Touchable } from '@/components/common/Touchable';
import { LinkText } from '@/components/common/text/LinkText';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  isTicked: boolean;
  /** Without it, the tick can't be changed. */
  onToggle?(): void;
  /**
   * Without it the word stays in the sentence as plain text, so there is no link that leads
   * nowhere.
   */
  prospectusLink?: string;
}

/**
 * The box shows a bare icon, so the role and the aria values are what a screen reader has to go
 * by. The icon and aria-checked both follow isTicked and can't disagree. The sentence lies outside
 * the touchable, so pressing a link doesn't toggle the box.
 */
export function BidConsent({ isTicked, onToggle, prospectusLink }: Props) {
  const [showTerms, setShowTerms] = useState(false);

  return (
    <View style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={isTicked}
        aria-label="I accept the terms and have read the prospectus"
        disabled={!onToggle}
        onPress={onToggle}
        style={styles.box}
      >
        <Icon
          name={isTicked ? 'checkbox-outline' : 'checkbox-blank-outline'}
          size={24}
          color={legacyColors.secondary}
        />
      </Touchable>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.text}>
        By proceeding, I accept the{' '}
        <LinkText onPress={() => setShowTerms(true)} style={styles.link}>
          Terms, Conditions, and Disclaimer
        </LinkText>{' '}
        and have read the{' '}
        {prospectusLink ? (
          <LinkText onPress={() => openDocument(prospectusLink)} style={styles.link}>
            Prospectus
          </LinkText>
        ) : (
          'Prospectus'
        )}
        .
      </Text>
      <TermsPage isOpen={showTerms} onClose={() => setShowTerms(false)} />
    </View>
  );
}

/**
 * The text takes the width that the box leaves, and so wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { justifyContent: 'center', width: 36, height: 44 },
  text: { flex: 1 },
  link: { color: legacyColors.secondary, fontWeight: '500' },
});
