type LoadCode = (path: string) => Promise<void>;

declare global {
  /** What the bundler calls for each `import()`. */
  var __loadBundleAsync: LoadCode | undefined;
}

const path = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
const load = globalThis.__loadBundleAsync;

// The bundler would have the page load what several screens share before the very first screen. Our
// build notes its path in the page instead: it comes with the first screen that is loaded on its own.
if (path && load) {
  globalThis.__loadBundleAsync = async (wanted) => {
    await Promise.all([load(path), load(wanted)]);
  };
}
