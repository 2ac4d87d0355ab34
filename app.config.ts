import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
import { readSettings } from './src/platform/settingNames';

const PACKAGE_BY_STORE: Record<string, string> = {
  Cafebazaar: 'org.sorvenda.cafebazaar',
  Myket: 'org.sorvenda.myket',
};

/** The screens lay themselves out right to left; a phone set to Persian would mirror them a second time. */
const withoutSystemMirroring = (config: ExpoConfig): ExpoConfig =>
  withAndroidManifest(config, (manifest) => {
    const application = manifest.modResults.manifest.application?.[0];
    if (application) application.$['android:supportsRtl'] = 'false';
    return manifest;
  });

export default ({ config }: ConfigContext): ExpoConfig => {
  const { env } = process;
  return withoutSystemMirroring({
    ...config,
    name: 'Sorvenda',
    slug: 'sorvenda',
    scheme: 'sorvenda',
    version: '2.2.8',
    orientation: 'portrait',
    android: {
      package: PACKAGE_BY_STORE[env.TargetStore ?? ''] ?? 'org.sorvenda.app',
      versionCode: 20_002_008,
      permissions: ['android.permission.POST_NOTIFICATIONS'],
    },
    web: { bundler: 'metro', output: 'single' },
    experiments: { reactCompiler: true },
    extra: { settings: readSettings(env) },
  });
};
