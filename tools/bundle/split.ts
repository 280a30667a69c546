import path from 'node:path';

/** Who needs whom: a module's path with the paths that it requires. */
export type ModuleGraph = ReadonlyMap<string, readonly string[]>;

export interface Split {
  common: Set<string>;
  features: Map<string, Set<string>>;
}

const reach = (graph: ModuleGraph, starts: Iterable<string>, stop?: ReadonlySet<string>): Set<string> => {
  const seen = new Set<string>();
  const open = [...starts];
  for (let file = open.pop(); file !== undefined; file = open.pop()) {
    if (seen.has(file) || stop?.has(file)) continue;
    seen.add(file);
    open.push(...(graph.get(file) ?? []));
  }
  return seen;
};

/** The package that a file belongs to, and the folder that it is installed in. */
const packageOf = (file: string): { name: string; folder: string } | undefined => {
  const at = file.lastIndexOf('/node_modules/');
  if (at < 0) return undefined;
  const [first = '', second = ''] = file.slice(at + '/node_modules/'.length).split('/');
  const name = first.startsWith('@') ? `${first}/${second}` : first;
  return { name, folder: `${file.slice(0, at)}/node_modules/${name}` };
};

/**
 * Deals the modules out. The common bundle takes what its entry reaches, everything in `packages/common` that any
 * feature uses, and the libraries that two features share. A feature keeps the rest of its own graph.
 */
export const splitBundles = (
  graph: ModuleGraph,
  root: string,
  commonEntry: string,
  featureEntries: ReadonlyMap<string, string>,
): Split => {
  const commonFolder = path.join(root, 'packages/common') + path.sep;
  const reached = new Map([...featureEntries].map(([name, entry]) => [name, reach(graph, [entry])]));
  const uses = new Map<string, number>();
  for (const files of reached.values()) for (const file of files) uses.set(file, (uses.get(file) ?? 0) + 1);

  const shared = [...uses].filter(
    ([file, count]) => file.startsWith(commonFolder) || (count > 1 && file.includes('/node_modules/')),
  );
  const common = reach(graph, [commonEntry, ...shared.map(([file]) => file)]);
  const features = new Map(
    [...reached].map(([name, files]) => [name, new Set([...files].filter((file) => !common.has(file)))]),
  );
  return { common, features };
};

/** Functions that the compiler adds an import of. They keep nothing, so each library may bring its own. */
const COMPILER_HELPERS = '@babel/runtime';

/**
 * What `packages/common` holds and what it imports keeps state that every bundle shares: a store's context, a
 * registry, an animation clock. A second copy, installed for one bundle or inside a library, would silently split
 * that state in two. Answers with a line for each copy.
 */
export const secondInstances = (graph: ModuleGraph, root: string, { common, features }: Split): string[] => {
  const commonFolder = path.join(root, 'packages/common');
  const homes = new Map([['@tavreno/common', commonFolder]]);
  for (const file of common) {
    if (!file.startsWith(commonFolder + path.sep)) continue;
    for (const needed of graph.get(file) ?? []) {
      const owner = packageOf(needed);
      if (owner && owner.name !== COMPILER_HELPERS) homes.set(owner.name, owner.folder);
    }
  }
  const found = new Set<string>();
  for (const [bundle, files] of [['common', common] as const, ...features]) {
    for (const file of files) {
      const owner = packageOf(file);
      const home = owner && homes.get(owner.name);
      if (home && home !== owner.folder)
        found.add(
          `${bundle} would carry a second instance of ${owner.name}: ${path.relative(root, owner.folder)}`,
        );
    }
  }
  return [...found];
};
