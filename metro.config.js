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

module.exports = config;
