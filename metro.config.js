const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

if (process.env.GALLERY) {
  // The developers' page takes the place of the app as the entry; the app's own bundle never holds it.
  config.resolver.resolveRequest = (context, name, platform) => {
    const isAppEntry = name === './index.ts' && context.originModulePath === `${__dirname}/.`;
    return context.resolveRequest(context, isAppEntry ? './gallery/index' : name, platform);
  };
}

module.exports = config;
