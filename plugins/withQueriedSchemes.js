const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const viewIntent = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/** Declares the URL schemes that the app may pass to `canOpenURL`, on both platforms. */
module.exports = function withQueriedSchemes(config, { schemes }) {
  const withAndroid = withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    const intents = queries.intent ?? [];
    // Prebuild may run over an existing project.
    const declared = intents.map(({ data }) => data?.[0].$['android:scheme']);
    const missing = schemes.filter((scheme) => !declared.includes(scheme));
    queries.intent = [...intents, ...missing.map(viewIntent)];
    return project;
  });
  return withInfoPlist(withAndroid, (project) => {
    const declared = project.modResults.LSApplicationQueriesSchemes ?? [];
    project.modResults.LSApplicationQueriesSchemes = [...new Set([...declared, ...schemes])];
    return project;
  });
};
