/*
 * Shows the survey from remote config one page at a time and sends each page before moving on. The
 * selected answers live inside the `survey` state, as `checked` flags on the parsed questions,
 * next to a JSON copy of the configuration they came from. Submitting a page leads to the loan
 * sheet, the next page, or, after the last one, a reload of the profile and then home. The helpers
 * from `survey` do the parsing and the decisions, and this component holds the state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useAction } from '@/hooks/useAction';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { analyticsUser } from '@/http/session';
import { AnalyticsService } from '@/services/AnalyticsService';
import { LoginService } from '@/services/session/LoginService';
import { mergeSession, saveSession } from '@/services/session/saveSession';
import { confirmAbandonSignUp } from '@/services/session/signOut';
import { showHome } from '@/services/showHome';
import { store } from '@/store/store';
import { Space } from '@/theme/tokens';
import { logError } from '@/utils/logError';
import { recordOf } from '@/utils/readers';
import { ConsentText } from '../parts/ConsentText';
import { LoginHeaderComponent } from '../parts/LoginHeaderComponent';
import { SignInFrame } from '../parts/SignInFrame';
import { LoanOfferModal } from './LoanOfferModal';
import { SurveyQuestion } from './SurveyQuestion';
import {
  choose,
  eventsOf,
  feedbackBody,
  isAnswered,
  needsLoan,
  type Page,
  type Question,
  readPages,
} from './survey';

/**
 * Rejects if the request fails, which `goToDashboard` handles. Without success, or without a
 * merged session, nothing is saved.
 */
async function reloadUser(): Promise<void> {
  const { data } = await LoginService.getUserEmail();
  AnalyticsService.logEvent({
    eventName: ANALYTICS_EVENTS.positive_sign_up.eventName,
    eventData: analyticsUser(recordOf(data)),
  });
  // The answers may have changed the user's type, which decides home's tabs.
  const session = data.success && (await mergeSession(data));
  if (session) await saveSession(session);
}

/**
 * The answers have been sent by now, so a failed reload is logged and does not keep the user from
 * home.
 */
async function goToDashboard(): Promise<void> {
  await reloadUser().catch((error) => logError('User profile (Error):', error));
  // A user signed out in the meantime is already on the login screen.
  if (store.getState().session.session) showHome();
}

/** Asks new users what they are looking for, page by page. */
export function QuestionsScreen() {
  const configured = readPages(useRemoteConfig('npsQuestions'));
  // `readPages` builds new objects on each render, so the pages can't be compared by identity;
  // that would reset the answers every time. The text holds the configured state, not the user's
  // choices.
  const content = JSON.stringify(configured);
  const [survey, setSurvey] = useState({ content, pages: configured });
  const [pageIndex, setPageIndex] = useState(0);
  const [showsLoanSheet, setShowsLoanSheet] = useState(false);
  // Remote config is refetched from time to time; reset the answers only if the questions changed.
  if (survey.content !== content) setSurvey({ content, pages: configured });

  const { pages } = survey;
  const lastIndex = Math.max(0, pages.length - 1);
  // The configuration can shrink while a later page is open. With `pageIndex` 1 and a single page
  // left, `lastIndex` is 0 and the first page is shown.
  const index = Math.min(pageIndex, lastIndex);
  const page = pages[index] ?? []; // without a configuration, new users go on without questions

  const press = (question: Question, val: string) => {
    // Compares by identity, so another question with the same text stays as it is.
    const change = (other: Question) => (other === question ? choose(question, val) : other);
    // Stores the current `content` along with the pages; a different value would count as a
    // changed configuration and discard the press.
    setSurvey({ content, pages: pages.map((questions) => questions.map(change)) });
  };

  const [submit, isBusy] = useAction(async (answered: Page) => {
    // If one request fails, the page neither advances nor logs its events, and the next attempt
    // sends all its questions again.
    await Promise.all(
      answered.map((question) => LoginService.submitQuestion(feedbackBody(question))),
    );
    // Comes first, so the loan answer stops the survey on whichever page it is given.
    if (needsLoan(answered)) setShowsLoanSheet(true);
    else if (index < lastIndex) setPageIndex(index + 1);
    else await goToDashboard();
    // On the last page these follow the sign-up event, which `goToDashboard` has logged by then.
    for (const eventName of eventsOf(answered)) AnalyticsService.logEvent({ eventName });
  });

  return (
    <SignInFrame
      bottomSpace={20}
      key={index} // resets the scroll position for each page
      label={index < lastIndex ? 'Next' : 'Done'}
      isBusy={isBusy}
      canSubmit={isAnswered(page)}
      onSubmit={() => submit(page)}
    >
      <LoginHeaderComponent
        title={pages.length > 0 ? "Tell us what you're\nlooking for" : 'Welcome!'}
        goBackAction={index > 0 ? () => setPageIndex(index - 1) : confirmAbandonSignUp}
      />
      <View style={index === 0 ? styles.firstPage : styles.laterPage}>
        {page.map((question) => (
          <SurveyQuestion
            key={question.question}
            question={question}
            onPress={(val) => press(question, val)}
          />
        ))}
      </View>
      <View style={styles.consent}>
        <ConsentText />
      </View>
      <LoanOfferModal
        isOpen={showsLoanSheet}
        onLogout={confirmAbandonSignUp}
        onExplore={() => showHome()}
      />
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  firstPage: { marginTop: Space.S13, gap: Space.S13 },
  laterPage: { marginTop: 10, gap: 10 },
  consent: { marginTop: 'auto', paddingTop: Space.S9 },
});
