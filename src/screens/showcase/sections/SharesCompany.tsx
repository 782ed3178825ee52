/*
 * Shows the collapsible block with a plain title, with a title drawn by its owner, and while
 * loading. The same body goes into each, so the differences come from the title and the loading
 * flag alone.
 */
import { Collapsible } from '@/components/common/Collapsible';
import { Text, TextStyles } from '@/theme/typography';
import { Case } from '../Case';

export default function SharesCompany() {
  const body = (
    <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.S}>
      Ilavya builds solar roofs for factories and sells them the power.
    </Text>
  );
  // A title may be a function of the open state, which lets the text switch between "Show less"
  // and "Show more" without any state here.
  return (
    <>
      <Case name="Collapsible">
        <Collapsible title="About Co.">{body}</Collapsible>
      </Case>
      <Case name="Collapsible, with a title of its own">
        <Collapsible title={(isOpen) => <Text>{isOpen ? 'Show less' : 'Show more'}</Text>}>
          {body}
        </Collapsible>
      </Case>
      <Case name="Collapsible, loading">
        <Collapsible loading title="About Co.">
          {body}
        </Collapsible>
      </Case>
    </>
  );
}
