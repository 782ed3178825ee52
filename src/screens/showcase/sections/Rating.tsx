/*
 * Shows the app rating modal and the rating card. The two are independent: the card edits a rating
 * held here, while the modal receives only a question id and its visibility, so stars given in one
 * do not reach the other.
 */
import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { AppRatingModal } from '@/components/engagement/rating/AppRatingModal';
import { RatingCard } from '@/components/engagement/rating/RatingCard';
import { Case } from '../Case';

export default function Rating() {
  const [ratings, setRatings] = useState(3);
  // The modal gets the setter itself, which lets it close without a callback from this section.
  const [showRating, setShowRating] = useState(false);
  return (
    <>
      <Case name="AppRatingModal: 1 to 3 stars ask for a comment, 4 and 5 lead to the store" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Rate the app"
          onPress={() => setShowRating(true)}
        />
        <AppRatingModal
          questionId="showcase"
          showRating={showRating}
          setShowRating={setShowRating}
        />
      </Case>
      <Case name="RatingCard" inRow>
        <RatingCard ratings={ratings} setRatings={setRatings} />
      </Case>
    </>
  );
}
