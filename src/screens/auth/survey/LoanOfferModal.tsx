/*
 * Renders a sheet that turns down users who want a loan and offers two ways on, a button to log
 * out and a link to look around. It holds no state of its own. The parent decides through `isOpen`
 * when it shows, and both presses are passed straight to the parent's handlers, so the sheet stays
 * up until the parent closes it or leaves the screen.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { LinkText } from '@/components/common/text/LinkText';
import { ASSET_HOST } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  isOpen: boolean;
  /**
   * A press does not close the sheet. QuestionsScreen asks for confirmation here, and a user who
   * cancels must still find both choices.
   */
  onLogout(): void;
  onExplore(): void;
}

/**
 * Serves as the label of the sheet and as its visible heading, so the two can't drift apart.
 */
const TITLE = "Sorry, we don't offer loans.";

/** Shown to users looking for a loan. Not dismissible: they either log out or go on to home. */
export function LoanOfferModal({ isOpen, onLogout, onExplore }: Props) {
  return (
    <Sheet isOpen={isOpen} label={TITLE} style={styles.sheet}>
      <View style={styles.content}>
        <Picture uri={`${ASSET_HOST}app/images/icons/confused-face.png`} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text defaultStyle={TextStyles.Paragraph.Regular.M} style={styles.message}>
          At Parvel Money, you can safely invest your money and get best in class returns.
        </Text>
        <Touchable onPress={onLogout} style={styles.button}>
          <Text style={styles.buttonText}>Logout</Text>
        </Touchable>
        <LinkText style={styles.link} onPress={onExplore}>
          Explore Investment Opportunities
        </LinkText>
      </View>
    </Sheet>
  );
}

/**
 * `content` centres its children, so the button needs `alignSelf: 'stretch'` to fill the width;
 * without it, it would shrink to its text.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: 'white' },
  content: { alignItems: 'center', paddingTop: 50, paddingHorizontal: 30, paddingBottom: 30 },
  picture: { width: 60, height: 60 },
  title: {
    marginTop: 20,
    color: legacyColors.secondary,
    fontSize: 20,
    lineHeight: 26,
    fontWeight: '700',
    textAlign: 'center',
  },
  message: { marginTop: 10, textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: 46,
    marginTop: 30,
    borderRadius: 8,
    backgroundColor: legacyColors.primary,
  },
  buttonText: { color: 'white', fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  link: { marginTop: 20, color: '#525464', fontSize: 16, lineHeight: 22, fontWeight: '600' },
});
