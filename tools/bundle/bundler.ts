/*
 * Keeps one Metro graph over the entries of all bundles of a platform and cuts single bundles out
 * of it. Each build brings the graph up to date, deals its modules out with splitBundles, and
 * serializes the share of the bundle asked for into code, a source map and a list of assets. The
 * graph and the module id factory are shared by all builds of one bundler, so a feature bundle can
 * require by id what only the common bundle defines. The common bundle therefore has to be loaded
 * first.
 */
import path from 'node:path';
import { runMetro } from 'metro';
import type { AssetData } from 'metro/private/Assets';
import type { Module, ReadOnlyGraph } from 'metro/private/DeltaBundler/types';
import baseJSBundle from 'metro/private/DeltaBundler/Serializers/baseJSBundle';
import getAssets from 'metro/private/DeltaBundler/Serializers/getAssets';
import { sourceMapString } from 'metro/private/DeltaBundler/Serializers/sourceMapString';
import bundleToString from 'metro/private/lib/bundleToString';
import getPrependedScripts from 'metro/private/lib/getPrependedScripts';
import { BUNDLES, bundleNames, shippedBundleNames, type BundleName } from './bundles';
import { metroConfig, projectRoot, reactNativeInit, type TargetPlatform } from './metroConfig';
import { secondInstances, splitBundles, type ModuleGraph } from './split';

export interface BuiltBundle {
  code: string;
  /**
   * Empty when built with `dev`.
   */
  map: string;
  assets: readonly AssetData[];
}

export interface Bundler {
  build(name: BundleName): Promise<BuiltBundle>;
  /**
   * Returns the function that takes the listener off again.
   */
  onChange(listener: () => void): () => void;
  close(): Promise<void>;
}

const entryOf = (name: BundleName): string => path.join(projectRoot, BUNDLES[name]?.entry ?? '');

/**
 * Reduces Metro's graph to paths, which is all that the split needs. A dependency without an
 * `absolutePath` has no module to follow, so it is dropped.
 */
const needsOf = (graph: ReadOnlyGraph): ModuleGraph =>
  new Map(
    [...graph.dependencies].map(([file, module]) => [
      file,
      [...module.dependencies.values()].flatMap((needed) =>
        'absolutePath' in needed ? [needed.absolutePath] : [],
      ),
    ]),
  );

/**
 * Builds all bundles of one platform from one graph, so that a file is read once
 * and every bundle knows what the common one holds.
 */
export const startBundler = async (
  platform: TargetPlatform,
  { dev, watch }: { dev: boolean; watch: boolean },
): Promise<Bundler> => {
  // Only the browser gets the bundles marked `browserOnly`.
  const names = platform === 'web' ? bundleNames : shippedBundleNames;
  const features = names.filter((name) => name !== 'common');
  const config = metroConfig(platform);
  const server = await runMetro(config, { watch });
  const incremental = server.getBundler();
  const deltas = incremental.getDeltaBundler();
  const files = await incremental.getBundler().getDependencyGraph();
  const transform = {
    customTransformOptions: {},
    dev,
    minify: !dev,
    platform,
    unstable_transformProfile: 'hermes-stable' as const,
  };
  const resolver = { customResolverOptions: {}, dev };
  const prelude = await getPrependedScripts(config, transform, resolver, incremental.getBundler(), deltas);
  // Made once, because the factory remembers which path owns an id: two files with the same id are
  // noticed even if they end up in different bundles.
  const createModuleId = config.serializer.createModuleIdFactory();

  // Holds the promise, not the graph, so that calls made during the first build wait for it
  // instead of starting another.
  let whole: ReturnType<typeof incremental.buildGraphForEntries> | undefined;
  /** The graph as the files are now. A file that can't be built is tried again at the next call. */
  const currentGraph = async (): Promise<ReadOnlyGraph> => {
    if (whole) {
      const graph = await whole;
      // The result is ignored: what counts is that Metro applies the changes to `graph` itself. If
      // this throws, `whole` stays, and the next call asks for the changes again.
      await deltas.getDelta(graph, { reset: false, shallow: false });
      return graph;
    }
    whole = incremental.buildGraphForEntries(names.map(entryOf), { ...transform, type: 'module' }, resolver);
    // Only forgets the failed attempt. The caller still gets the rejection, from the promise
    // returned below.
    whole.catch(() => {
      whole = undefined;
    });
    return whole;
  };

  // Dealt out anew for each build, since an edited import can move a module from one bundle to
  // another. A second instance in any bundle stops the build of every bundle.
  const split = (graph: ReadOnlyGraph) => {
    const needs = needsOf(graph);
    const result = splitBundles(
      needs,
      projectRoot,
      entryOf('common'),
      new Map(features.map((name) => [name, entryOf(name)])),
    );
    const doubled = secondInstances(needs, projectRoot, result);
    if (doubled.length) throw new Error(doubled.join('\n'));
    return result;
  };

  const build = async (name: BundleName): Promise<BuiltBundle> => {
    const graph = await currentGraph();
    const parts = split(graph);
    const files = name === 'common' ? parts.common : (parts.features.get(name) ?? new Set<string>());
    const modules = new Map([...graph.dependencies].filter(([file]) => files.has(file)));
    const own: ReadOnlyGraph = { ...graph, entryPoints: new Set([entryOf(name)]), dependencies: modules };
    // The prelude defines the module system, `__r` included. Feature bundles go without it and use
    // what the common one has set up.
    const pre: readonly Module[] = name === 'common' ? prelude : [];
    // Options, not the common bundle. Code and map get the same ones, so that both filter and
    // number the modules alike.
    const common = {
      asyncRequireModulePath: '',
      createModuleId,
      dev,
      includeAsyncPaths: false,
      projectRoot,
      serverRoot: projectRoot,
      processModuleFilter: () => true,
      shouldAddToIgnoreList: () => false,
      getSourceUrl: null,
    };
    const code = bundleToString(
      baseJSBundle(entryOf(name), pre, own, {
        ...common,
        // The statement at the bundle's end that runs its entry: for id 42 it is `__r(42);`.
        getRunModuleStatement: (id: number | string, prefix: string) =>
          `${prefix}__r(${JSON.stringify(id)});`,
        globalPrefix: '',
        inlineSourceMap: false,
        modulesOnly: false,
        runBeforeMainModule: platform === 'web' || name !== 'common' ? [] : [reactNativeInit()],
        runModule: true,
        sourceMapUrl: undefined,
        sourceUrl: undefined,
      }),
    ).code;
    // The code has its modules in this order, and the map tells their lines by it.
    const inOrder = [...modules.values()].sort((a, b) => createModuleId(a.path) - createModuleId(b.path));
    const map = dev
      ? ''
      : sourceMapString([...pre, ...inOrder], {
          ...common,
          excludeSource: true,
          // Relative to the root, so the map doesn't depend on where the checkout lies.
          getSourceUrl: (module) => path.relative(projectRoot, module.path),
        });
    // Taken from this bundle's own modules: a picture that the common bundle holds isn't listed
    // again for a feature.
    const assets = await getAssets(modules, {
      processModuleFilter: () => true,
      assetPlugins: [],
      platform,
      projectRoot,
      publicPath: '/assets',
    });
    return { code, map, assets };
  };

  return {
    build,
    onChange: (listener) => {
      files.on('change', listener);
      return () => files.off('change', listener);
    },
    close: () => server.end(),
  };
};
