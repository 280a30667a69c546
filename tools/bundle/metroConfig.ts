import { readFileSync } from 'node:fs';
import path from 'node:path';
import { getDefaultConfig } from '@react-native/metro-config';
import {
  withSentryExcludeServerOnlyResolver,
  withSentryFeedbackResolver,
  withSentryResolver,
} from '@sentry/react-native/metro';
import type { ConfigT } from 'metro-config';
import { buildConfigFile } from './buildConfigFile';
import { moduleIdFactory } from './moduleIds';

export const projectRoot = path.resolve(import.meta.dirname, '../..');

export type TargetPlatform = 'android' | 'ios' | 'web';

const fromRoot = (name: string): string => require.resolve(name, { paths: [projectRoot] });

const BROWSER_CONFIG = path.join(import.meta.dirname, 'browserConfig.ts');

/** In a browser react-native-web answers for react-native, packaged pictures included. */
const inBrowser: Record<string, string> = {
  'react-native': 'react-native-web',
  '@react-native/assets-registry/registry': 'react-native-web/dist/modules/AssetRegistry',
};

/** They have one build for `import` and one for `require`. With both, a bundle would hold them twice. */
const TWO_BUILDS = /^(rxjs|redux)(\/|$)/;
const FOR_IMPORT = { isESMImport: true, mainFields: ['module', 'main'] };

/** Crash reporting brings parts for web pages and for servers. Its own rules keep them out of a phone's bundles. */
const withoutForeignParts = (config: ConfigT): ConfigT => {
  const withoutWebParts = withSentryFeedbackResolver(withSentryResolver(config, undefined), undefined);
  return withSentryExcludeServerOnlyResolver(withoutWebParts) as ConfigT;
};

export const metroConfig = (platform: TargetPlatform): ConfigT => {
  const web = platform === 'web';
  const defaults: ConfigT = getDefaultConfig(projectRoot);
  const configFile = buildConfigFile(projectRoot, process.env.TAVRENO_CONFIG);
  return withoutForeignParts({
    ...defaults,
    // Metro's cache doesn't notice a change of the Babel set-up by itself.
    cacheVersion: `${platform} ${readFileSync(path.join(projectRoot, 'babel.config.js'), 'utf8')}`,
    maxWorkers: 6,
    reporter: { update: () => {} },
    watchFolders: [projectRoot],
    resolver: {
      ...defaults.resolver,
      platforms: [platform],
      assetExts: [...defaults.resolver.assetExts, 'lottie'],
      blockList: [new RegExp(`^${projectRoot}/build/`), /\.test\.tsx?$/],
      unstable_conditionNames: web ? ['browser'] : defaults.resolver.unstable_conditionNames,
      resolveRequest: (asked, name, target) => {
        const context = TWO_BUILDS.test(name) ? { ...asked, ...FOR_IMPORT } : asked;
        if (name === 'tavreno-build-config') {
          const isWhole = !web || context.originModulePath === BROWSER_CONFIG;
          return { type: 'sourceFile', filePath: isWhole ? configFile : BROWSER_CONFIG };
        }
        if (!web) return context.resolveRequest(context, name, target);
        return context.resolveRequest(
          { ...context, preferNativePlatform: false, mainFields: ['browser', 'module', 'main'] },
          inBrowser[name] ?? name,
          target,
        );
      },
    },
    serializer: {
      ...defaults.serializer,
      createModuleIdFactory: moduleIdFactory(projectRoot),
      ...(web ? { getPolyfills: () => [], getModulesRunBeforeMainModule: () => [] } : {}),
    },
    transformer: {
      ...defaults.transformer,
      assetRegistryPath: '@react-native/assets-registry/registry',
      // By name, like all that the cache's keys are made of: another checkout then finds what this one has built.
      asyncRequireModulePath: 'metro-runtime/src/modules/asyncRequire',
    },
  });
};

export const reactNativeInit = (): string => fromRoot('react-native/Libraries/Core/InitializeCore');
