// Lists the components and hooks that React Compiler can't optimise. The build skips them silently.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformFileSync } from '@babel/core';

const files = readdirSync('src', { recursive: true })
  .filter((name) => /\.tsx?$/.test(name) && !/\.(test|d)\./.test(name))
  .map((name) => join('src', name))
  .filter((file) => file.endsWith('x') || /\buse[A-Z]/.test(readFileSync(file, 'utf8')));

const FAILURES = ['CompileError', 'CompileSkip', 'PipelineError'];

function skippedIn(file) {
  const skipped = [];
  function logEvent(_, { kind, fnLoc, detail, reason, data }) {
    if (!FAILURES.includes(kind)) return;
    const location = detail?.primaryLocation?.() ?? fnLoc;
    skipped.push(`${file}:${location?.start?.line}: ${detail?.reason ?? reason ?? data}`);
  }
  transformFileSync(file, {
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { logger: { logEvent } }]],
  });
  return skipped;
}

const skipped = files.flatMap(skippedIn);
for (const line of skipped) console.error(line);
process.exitCode = skipped.length > 0 ? 1 : 0;
