/*
 * Shows a bottom sheet that collects stars and, for low ratings, a comment, then submits them.
 * `RatingCard` and the text field write to one form state, and the rules in `reviewForm` decide
 * whether the field appears and whether Submit is enabled. A successful submit closes the sheet
 * and, for satisfied users, schedules the store review. Closing has two stages: `isOpen` turns
 * false and the animation runs, and then `onClosed` tells the parent, which is expected to set
 * `showRating` to false.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Field, FieldBox } from '@/components/common/inputs/Field';
import { Picture } from '@/components/common/Picture';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { useAction } from '@/hooks/useAction';
import { AboveKeyboard } from '@/platform/views/KeyboardScroll';
import { RatingService } from '@/services/RatingService';
import { ASSET_HOST } from '@/settings/company';
import { ACUMINPRO_FONT } from '@/theme/AcuminProText';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { RatingCard } from './RatingCard';
import { asksForComment, canSubmit, isSatisfied, rate } from './reviewForm';

interface Props {
  questionId: string;
  showRating: boolean;
  /** Called with false when the closing animation has finished. */
  setShowRating(isShown: boolean): void;
}

const TITLE = 'Rate your experience with us';
const ILLUSTRATION = `${ASSET_HOST}app/images/webp/rating/rate-us.webp`;

/** Prompts for a rating. The form resets each time it is shown. */
export function AppRatingModal({ showRating, ...props }: Props) {
  // Each showing mounts a new `RatingSheet`, so its state starts again at 0 stars and no comment.
  // Keeping it mounted but hidden would carry the old answer over.
  return showRating && <RatingSheet {...props} />;
}

function RatingSheet({ questionId, setShowRating }: Omit<Props, 'showRating'>) {
  const [isOpen, setIsOpen] = useState(true);
  const [form, setForm] = useState({ ratings: 0, comment: '' });
  const { ratings, comment } = form;
  // Covers the form alone, not the request. While a request runs the button is disabled through
  // `isBusy` but keeps its ready colour.
  const isReady = canSubmit(form);
  // Only starts the animation. Calling `setShowRating(false)` here instead would let the parent
  // unmount the sheet before it had slid away.
  const close = () => setIsOpen(false);

  const [submit, isBusy] = useAction(async () => {
    // Everything after this line depends on the request succeeding. If it rejects, the sheet stays
    // open with its stars and comment, and the user can submit again.
    await RatingService.submitReview({ questionId, ratings, review: comment });
    // Closing and the store timer start together: the sheet is gone after 400 ms and the review is
    // requested at 500 ms, so the two do not overlap. Raise the delay if `duration` grows.
    close();
    // Not `useTimeout`: the sheet has unmounted by then, which would cancel the timer.
    if (isSatisfied(ratings)) setTimeout(RatingService.requestStoreReview, 500);
  });

  // Submit sits outside the `ScrollView`, so it stays in view while a long form scrolls.
  // `keyboardShouldPersistTaps` lets a tap on a star count while the keyboard is up, instead of
  // merely dismissing it. The explicit `aria-label` on Submit keeps its name when the spinner
  // replaces the text.
  return (
    <Sheet
      isOpen={isOpen}
      label={TITLE}
      onClosed={() => setShowRating(false)}
      duration={400}
      backdrop="transparent"
      fades={false}
      padding={SPACE}
      style={styles.sheet}
    >
      <AboveKeyboard style={styles.content}>
        <Touchable aria-label="Close" onPress={close} style={styles.close}>
          <Icon name="close" size={25} color="grey" />
        </Touchable>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={styles.column}
        >
          <Picture uri={ILLUSTRATION} style={styles.illustration} />
          <TextComponent role="heading" style={styles.title}>
            {TITLE}
          </TextComponent>
          <RatingCard ratings={ratings} setRatings={(stars) => setForm(rate(form, stars))} />
          {asksForComment(ratings) && (
            <FieldBox style={styles.comment}>
              <Field
                aria-label="Comment"
                placeholder="Add a comment"
                placeholderTextColor="grey"
                multiline
                value={comment}
                onChangeText={(text) => setForm({ ratings, comment: text })}
                style={styles.field}
              />
            </FieldBox>
          )}
        </ScrollView>
        <Touchable
          aria-label="Submit"
          aria-busy={isBusy}
          disabled={!isReady || isBusy}
          onPress={submit}
          style={[styles.submit, isReady && styles.ready]}
        >
          {isBusy ? (
            <ActivityIndicator size="small" color="white" />
          ) : (
            <TextComponent style={styles.submitText}>Submit</TextComponent>
          )}
        </Touchable>
      </AboveKeyboard>
    </Sheet>
  );
}

/**
 * Used both as the sheet's padding and, negated, as the margin by which the content cancels it, so
 * the two must stay equal.
 */
const SPACE = 35;
const GAP = 10;

/**
 * Shared because the content covers the sheet's top edge; different radii would let the white
 * corners of one show behind the other.
 */
const corners = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };

/**
 * `scroll` reaches the sheet's edges through negative margins, while `column` pads its content
 * back in by the same amount. `flexGrow: 0` keeps a short form from stretching, and `flexShrink`
 * on `content` lets a tall one shrink to the height available. `ready` comes after `submit` in the
 * style array and so overrides its grey.
 */
const styles = StyleSheet.create({
  sheet: { ...corners, maxHeight: '100%', backgroundColor: 'white' },
  // Covers the sheet's full width, since it acts as the sheet's top when lifted by the keyboard.
  content: {
    ...corners,
    flexShrink: 1,
    margin: -SPACE,
    marginBottom: 0,
    padding: SPACE,
    paddingBottom: 0,
    backgroundColor: 'white',
    boxShadow: '0 -6px 8px -4px rgba(0, 0, 0, 0.2)', // upwards only
  },
  close: { position: 'absolute', top: 0, right: 0, padding: GAP },
  scroll: { flexGrow: 0, marginHorizontal: -SPACE },
  column: { alignItems: 'center', gap: GAP, paddingHorizontal: SPACE, paddingBottom: GAP },
  illustration: { width: '100%', height: 130 },
  title: { fontSize: 20, lineHeight: 26, fontWeight: '600', textAlign: 'center' },
  comment: {
    alignSelf: 'stretch',
    height: 200,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#E6E7E8',
    backgroundColor: '#F5F5F5',
  },
  field: {
    flex: 1,
    padding: 12,
    color: 'black',
    fontFamily: ACUMINPRO_FONT.REGULAR,
    textAlignVertical: 'top',
  },
  submit: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderRadius: 20,
    backgroundColor: 'lightgray',
  },
  ready: { backgroundColor: legacyColors.secondary },
  submitText: { color: 'white', fontSize: 16, lineHeight: 22, fontWeight: '700' },
});
