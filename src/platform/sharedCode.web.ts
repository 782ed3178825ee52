type LoadChunk = (path: string) => Promise<void>;

declare global {
  /** Called by the bundler for each `import()`. */
  var __loadBundleAsync: LoadChunk | undefined;
}

const commonPath = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
const load = globalThis.__loadBundleAsync;

function preload(href: string): void {
  const link = Object.assign(document.createElement('link'), {
    rel: 'preload',
    as: 'script',
    href,
  });
  link.onload = link.onerror = () => link.remove();
  document.head.append(link);
}

// The landing screen doesn't need the common chunk, so it comes with the first lazy one: see
// scripts/chunks.mjs. Both download together, but must run in order: a module that is imported
// before its dependencies are defined stays broken until the page is reloaded.
if (commonPath && load) {
  let hasCommon = false;
  globalThis.__loadBundleAsync = async (path) => {
    if (!hasCommon) preload(path);
    await load(commonPath);
    hasCommon = true;
    await load(path);
  };
}
