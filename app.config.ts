import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { ENFontNames, FAFontNames, FontWeights } from './design-system/src/theme/typography';
import { badgePermissions } from './scripts/android/badgePermissions';
import { readEdition } from './scripts/android/editions';
import { withNativeProject } from './scripts/android/withNativeProject';
import { readSettings } from './src/platform/settingNames';
import { APP_BUILD, APP_VERSION } from './src/platform/version';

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

/** A full phone has no room for fonts that are loaded later, and an icon is nothing without its own. */
const iconFonts = [
  './design-system/fonts/Sorvenda.ttf',
  './src/widgets/older-kit/icon/AppIcons.ttf',
];

export default ({ config }: ConfigContext): ExpoConfig => {
  const { env } = process;
  const { packageName, store } = readEdition(env);
  const receivesMessages = Boolean(env.GOOGLE_SERVICES_FILE);
  const app: ExpoConfig = {
    ...config,
    name: 'Sorvenda',
    slug: 'sorvenda',
    scheme: 'sorvenda',
    version: APP_VERSION,
    orientation: 'portrait',
    // For the system's own parts, its bars above all; expo-system-ui applies it.
    userInterfaceStyle: 'light',
    primaryColor: BRAND_COLOR,
    icon: './src/assets/images/icon.png',
    android: {
      adaptiveIcon: {
        foregroundImage: './src/assets/images/icon-foreground.png',
        backgroundColor: BRAND_COLOR,
      },
      package: packageName,
      versionCode: APP_BUILD,
      googleServicesFile: env.GOOGLE_SERVICES_FILE,
      // Libraries and the project's template ask for these.
      blockedPermissions: [
        'android.permission.SYSTEM_ALERT_WINDOW',
        'android.permission.VIBRATE',
        'android.permission.RECEIVE_BOOT_COMPLETED',
        ...badgePermissions,
        // The phone asks nobody for what the app doesn't declare.
        ...(receivesMessages ? [] : ['android.permission.POST_NOTIFICATIONS']),
      ],
      // A new installation would get the stores back, but neither the key of the token nor the lessons.
      allowBackup: false,
    },
    plugins: [
      [
        'expo-notifications',
        { icon: './src/assets/images/notification-icon.png', color: BRAND_COLOR },
      ],
      ['expo-font', { android: { fonts: [...textFonts, ...iconFonts] } }],
      [
        'expo-splash-screen',
        { image: './src/assets/images/launch.png', imageWidth: 200, backgroundColor: BRAND_COLOR },
      ],
    ],
    web: { bundler: 'metro', output: 'single' },
    experiments: { reactCompiler: true },
    extra: { settings: readSettings(env) },
  };
  return withNativeProject(app, store);
};
