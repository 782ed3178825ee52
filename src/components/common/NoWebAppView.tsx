import { EmptyView } from './StateViews';

/** Shown in place of a web app's page when the environment in use has no web app. */
export function NoWebAppView() {
  return (
    <EmptyView
      title="This page is not available"
      message="It can't be opened from this version of the app."
    />
  );
}
