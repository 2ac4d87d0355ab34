import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withAndroidManifest, withAppBuildGradle } from 'expo/config-plugins';
import { ENFontNames, FAFontNames, FontWeights } from './design-system/src/theme/typography';
import { readSettings } from './src/platform/settingNames';
import { APP_BUILD, APP_VERSION } from './src/platform/version';

const PACKAGE_BY_STORE: Record<string, string> = {
  Cafebazaar: 'org.sorvenda.cafebazaar',
  Myket: 'org.sorvenda.myket',
};

const BRAND_COLOR = '#3064C0';

/** A phone slants the fonts of its project; in place of one that is loaded later it slants its own. */
const textFonts = [ENFontNames, FAFontNames].flatMap((families) =>
  (['Regular', 'Medium', 'DemiBold'] as const).map((face) => ({
    fontFamily: families[face],
    fontDefinitions: [
      { path: `./design-system/fonts/${families[face]}.ttf`, weight: FontWeights[face] },
    ],
  })),
);

/** The screens lay themselves out right to left; a phone set to Persian would mirror them a second time. */
const withoutSystemMirroring = (config: ExpoConfig): ExpoConfig =>
  withAndroidManifest(config, (manifest) => {
    const application = manifest.modResults.manifest.application?.[0];
    if (application) application.$['android:supportsRtl'] = 'false';
    return manifest;
  });

/** Myket's library serves other stores, too: the app's manifest says which one is meant. */
function withMyketBilling(config: ExpoConfig): ExpoConfig {
  if (process.env.TargetStore !== 'Myket') return config;
  const store = 'ir.mservices.market';
  return withAppBuildGradle(config, ({ modResults, ...gradle }) => {
    const contents = modResults.contents.replace(
      'defaultConfig {',
      `defaultConfig {
        manifestPlaceholders += [
            marketApplicationId: "${store}",
            marketBindAddress: "${store}.InAppBillingService.BIND",
            marketPermission: "${store}.BILLING",
        ]`,
    );
    return { ...gradle, modResults: { ...modResults, contents } };
  });
}

const withNativeChanges = (config: ExpoConfig) => withMyketBilling(withoutSystemMirroring(config));

export default ({ config }: ConfigContext): ExpoConfig => {
  const { env } = process;
  return withNativeChanges({
    ...config,
    name: 'Sorvenda',
    slug: 'sorvenda',
    scheme: 'sorvenda',
    version: APP_VERSION,
    orientation: 'portrait',
    // For the system's own parts, its bars above all; expo-system-ui applies it.
    userInterfaceStyle: 'light',
    icon: './src/assets/images/icon.png',
    android: {
      adaptiveIcon: {
        foregroundImage: './src/assets/images/icon-foreground.png',
        backgroundColor: BRAND_COLOR,
      },
      package: PACKAGE_BY_STORE[env.TargetStore ?? ''] ?? 'org.sorvenda.app',
      versionCode: APP_BUILD,
      permissions: ['android.permission.POST_NOTIFICATIONS'],
      // A new installation would get the stores back, but not the key that opens them.
      allowBackup: false,
    },
    plugins: [
      ['expo-font', { android: { fonts: textFonts } }],
      [
        'expo-splash-screen',
        { image: './src/assets/images/launch.png', imageWidth: 200, backgroundColor: BRAND_COLOR },
      ],
    ],
    web: { bundler: 'metro', output: 'single' },
    experiments: { reactCompiler: true },
    extra: { settings: readSettings(env) },
  });
};
