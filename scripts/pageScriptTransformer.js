const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const babelTransformer = require('@expo/metro-config/babel-transformer');
const esbuild = require('esbuild');

/**
 * Code that runs inside a web page, in a file named `*.page.ts`: the app holds it as the text of one
 * script, with the packages that it imports. It imports nothing else of the app but types.
 */
async function transform(args) {
  const { filename, options } = args;
  if (!filename.endsWith('.page.ts')) return babelTransformer.transform(args);
  const { outputFiles } = await esbuild.build({
    entryPoints: [path.resolve(options.projectRoot, filename)],
    bundle: true,
    minify: true,
    write: false,
    // The web view that came with Android 8; many phones never renew theirs.
    target: 'chrome58',
    legalComments: 'none',
  });
  return babelTransformer.transform({
    ...args,
    src: `export default ${JSON.stringify(outputFiles[0].text)};`,
  });
}

/** The bundler's memory knows of a file's own changes, not of those in the packages it imports. */
const getCacheKey = (options) =>
  createHash('sha1')
    .update(babelTransformer.getCacheKey(options))
    .update(readFileSync(__filename))
    .update(readFileSync(path.join(__dirname, '../package-lock.json')))
    .digest('hex');

module.exports = { transform, getCacheKey };
