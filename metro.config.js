const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first needed: the start doesn't wait for those of other screens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.babelTransformerPath = require.resolve('./scripts/pageScriptTransformer');

const { ENTRY } = process.env;
if (ENTRY) {
  // A developers' page takes the place of the app as the entry; the app's own bundle never holds it.
  config.resolver.resolveRequest = (context, name, platform) => {
    const isAppEntry = name === './index.ts' && context.originModulePath === `${__dirname}/.`;
    return context.resolveRequest(context, isAppEntry ? ENTRY : name, platform);
  };
}

if (process.env.WITH_PLATFORM) {
  require('tsx/cjs');
  const { getRequestListener } = require('@hono/node-server');
  const { isForPlatform, platform } = require('./demo-server/platform');
  const answer = getRequestListener(platform.fetch);
  // The app finds its platform at its own address, as the built one does.
  config.server.enhanceMiddleware = (bundler) => (request, response, next) =>
    isForPlatform(request.url) ? answer(request, response) : bundler(request, response, next);
}

module.exports = config;
