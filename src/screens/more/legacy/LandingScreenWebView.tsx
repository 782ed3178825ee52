import { Screen } from '@/components/common/Screen';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { WebPage } from '@/platform/views/WebPage';
import { ENVIRONMENTS } from '@/settings/environments';
import { WEB_APP_PATH, WEB_APP_ROUTES } from '@/settings/links';
import { GlobalColors } from '@/theme/tokens';

const DASHBOARD = `${ENVIRONMENTS.PROD.web}${WEB_APP_PATH}${WEB_APP_ROUTES.dashboard}`;

/** The web app's dashboard. It has no sign-in of its own and relies on the app's cookies. */
export function LandingScreenWebView() {
  return (
    <Screen scrolls={false} background={GlobalColors.white}>
      <WebPage title="Dashboard" uri={DASHBOARD} userAgent={USER_AGENTS.page} />
    </Screen>
  );
}
