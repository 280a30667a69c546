// What the folders may import of each other, as rules of the linter. It reads where an import leads, however it is written.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { EXCEPTIONS, FOLDER_ORDER, FROM_BEFORE } from './folderOrder.mjs';

const COMMON = 'packages/common';
const BUNDLES = ['packages/calculators', 'packages/news', 'packages/Velto', 'packages/seller'];

/** The folders of `common`, lowest first. The frame and the kit use each other. */
const LAYERS = { platform: 0, shared: 1, frame: 2, ui: 2, domain: 3 };

/** Libraries that draw. Every other one that speaks to the phone is reached through platform/. */
const DRAWING =
  /^(lottie|lucide)-react-native|^@react-native\/assets-registry|^react-native-(drawer-layout|gesture-handler|linear-gradient|reanimated|safe-area-context|screens|svg|webview|worklets)$/;
const SPEAKS_TO_THE_PHONE = /react-native[-/]|^@sentry\/|^rxjs\/ajax$|^tavreno-build-config$/;

/** What react-native exports to speak to the phone, not to draw. */
const DEVICE = new Set([
  'AppState',
  'BackHandler',
  'Clipboard',
  'DeviceEventEmitter',
  'Linking',
  'NativeEventEmitter',
  'NativeModules',
  'PermissionsAndroid',
  'Platform',
  'Share',
  'ToastAndroid',
  'TurboModuleRegistry',
  'Vibration',
  'requireNativeComponent',
]);

const isIn = (file, folder) => file.startsWith(`${folder}/`);
const packageOf = (file) => [COMMON, ...BUNDLES].find((folder) => isIn(file, folder));
const layerOf = (file) => LAYERS[file.split('/')[2]];
const isTest = (file) => /\.test\.tsx?$|\/testKit\//.test(file);

/** The file that an import leads to, without its ending; nothing for a library. */
const targetOf = (file, name) => {
  if (name.startsWith('.')) return path.posix.join(path.posix.dirname(file), name);
  const [, owner, rest = ''] = /^@tavreno\/(\w+)(.*)$/.exec(name) ?? [];
  return owner && (owner === 'host' ? owner : `packages/${owner === 'velto' ? 'Velto' : owner}`) + rest;
};

const isEpics = (target) => /(^|\/)(epics|\w+Epics?)$/.test(target);
const isScreen = (target) => /\/[A-Z]\w*Screen$/.test(target);

/** Screens and epics are mounted by a folder above theirs, and by nobody else. */
const isAnothers = (file, target) => {
  const folder = path.posix.dirname(file);
  return !isIn(target, folder) && !/\/(shared|ui)\//.test(target) && (isEpics(target) || isScreen(target));
};

const bundleOf = (file) => Object.keys(FOLDER_ORDER).find((root) => isIn(file, root));

/** A file's place in its bundle, without its ending: "leads/LeadCard". */
const placeIn = (root, file) => path.posix.relative(root, file).replace(/\.tsx?$/, '');

/** The files that this one may import though they stand above it. */
const exceptionsOf = (file) => {
  const root = bundleOf(file);
  const place = root && placeIn(root, file);
  return [...Object.keys(EXCEPTIONS[root]?.[place] ?? {}), ...(FROM_BEFORE[root]?.[place] ?? [])];
};

const ORDER_FILE = 'tools/lint/folderOrder.mjs';

/** Exceptions of files that have gone, or moved. */
const orphanedExceptions = (workspace) =>
  [EXCEPTIONS, FROM_BEFORE]
    .flatMap((list) => Object.entries(list))
    .flatMap(([root, rows]) => Object.keys(rows).map((place) => `${root}/${place}`))
    .filter((file) => !['.ts', '.tsx'].some((ending) => existsSync(path.join(workspace, file + ending))));

/** The target's place in the bundle when it stands above the file; nothing when it doesn't. */
const placeAbove = (file, target) => {
  const root = bundleOf(file);
  if (!root || bundleOf(target) !== root || /Actions?$/.test(target)) return undefined;
  const [from, to] = [file, target].map((one) =>
    FOLDER_ORDER[root].indexOf(placeIn(root, one).split('/')[0]),
  );
  return from >= 0 && to > from ? placeIn(root, target) : undefined;
};

/** What lies in a folder without a place in the order would be held to nothing. */
const isUnplaced = (file) => {
  const root = bundleOf(file);
  const [folder, ...rest] = root ? placeIn(root, file).split('/') : [];
  return rest.length > 0 && folder !== 'assets' && !FOLDER_ORDER[root].includes(folder);
};

const libraryFault = (file, name, names) => {
  if (isTest(file) || isIn(file, `${COMMON}/platform`)) return undefined;
  const isDevice =
    name === 'react-native'
      ? names.some((one) => one === '*' || DEVICE.has(one))
      : SPEAKS_TO_THE_PHONE.test(name) && !DRAWING.test(name);
  return isDevice
    ? 'Only common/platform speaks to the phone: use what it offers, or let it offer this.'
    : undefined;
};

/** What is wrong with an import, or nothing. `names` are those that it takes; "*" stands for all. */
const importFault = (file, name, names, isType) => {
  const from = packageOf(file);
  if (!from) return undefined;
  if (name === 'test-kit') return isTest(file) ? undefined : 'Only tests use the test kit.';
  const target = targetOf(file, name);
  if (!target) return libraryFault(file, name, names);
  const to = packageOf(`${target}/`);
  if (!to) return isTest(file) ? undefined : 'Nothing that is shipped imports the host or the tools.';
  if (to !== from) {
    if (from === COMMON) return 'common is loaded before every bundle and imports none of them.';
    if (to !== COMMON) return 'Bundles never import each other: what two need moves to common.';
    return name.startsWith('.') ? 'Reach common by its name: @tavreno/common/…' : undefined;
  }
  if (!name.startsWith('.')) return 'Within a package, imports are relative.';
  if (isTest(file)) return undefined;
  if (from === COMMON && layerOf(target) > layerOf(file))
    return 'Imports point down: platform, shared, frame and ui, domain.';
  if ((from !== COMMON || layerOf(target) === LAYERS.domain) && isAnothers(file, target))
    return 'Another folder’s epics and screens are reached by action and by route name.';
  const above = isType ? undefined : placeAbove(file, target);
  return above && !exceptionsOf(file).includes(above)
    ? `Imports point down, in the order of ${ORDER_FILE}: ask by an action, or let it bring a row.`
    : undefined;
};

/** Whether nothing of an import is left when the app runs. */
const isTypeOnly = ({ importKind, exportKind, specifiers = [] }) =>
  [importKind, exportKind].includes('type') ||
  (specifiers.length > 0 && specifiers.every((one) => [one.importKind, one.exportKind].includes('type')));

const nameOf = (specifier) =>
  specifier.type === 'ImportSpecifier' ? (specifier.imported.name ?? specifier.imported.value) : '*';

const FIRST_LINE = { start: { line: 1, column: 0 }, end: { line: 1, column: 0 } };
const fileOf = (context) => path.relative(context.cwd, context.filename).replaceAll(path.sep, '/');

const layers = {
  create(context) {
    const file = fileOf(context);
    const unused = new Set(exceptionsOf(file));
    const check = (node, source, names = ['*'], isType = isTypeOnly(node)) => {
      if (typeof source?.value !== 'string') return;
      const message = importFault(file, source.value, names, isType);
      if (message) context.report({ node, message });
      const target = targetOf(file, source.value);
      if (target && !isType) unused.delete(placeAbove(file, target));
    };
    return {
      'Program:exit'() {
        for (const place of unused)
          context.report({
            loc: FIRST_LINE,
            message: `This file doesn’t import ${place} any more: strike that from ${ORDER_FILE}.`,
          });
        for (const gone of file === ORDER_FILE ? orphanedExceptions(context.cwd) : [])
          context.report({ loc: FIRST_LINE, message: `There is no ${gone} any more: strike its row.` });
      },
      Program() {
        if (isUnplaced(file))
          context.report({
            loc: FIRST_LINE,
            message: `This folder needs a place in the order of ${ORDER_FILE}.`,
          });
        if (packageOf(file) && /\.web\.tsx?$/.test(file) && !/^packages\/common\/(platform|ui)\//.test(file))
          context.report({
            loc: FIRST_LINE,
            message: 'What differs in a browser lies in common/platform and common/ui.',
          });
      },
      ImportDeclaration: (node) => check(node, node.source, node.specifiers.map(nameOf)),
      ExportNamedDeclaration: (node) =>
        check(
          node,
          node.source,
          node.specifiers.map(({ local }) => local.name ?? local.value),
        ),
      ExportAllDeclaration: (node) => check(node, node.source),
      ImportExpression: (node) => check(node, node.source),
      TSImportType: (node) => check(node, node.source ?? node.argument, [], true),
      CallExpression: (node) => {
        if (node.callee.name === 'require') check(node, node.arguments[0]);
      },
    };
  },
};

const isEpicType = ({ type, imported }) =>
  type === 'ImportSpecifier' && ['AppEpic', 'ofType'].includes(imported.name);

/** A list of epics is found by its file's name, so an epic that lies elsewhere is soon forgotten. */
const epicFiles = {
  create(context) {
    const file = fileOf(context);
    if (!BUNDLES.includes(packageOf(file)) || isTest(file) || isEpics(file.replace(/\.tsx?$/, ''))) return {};
    const message = 'Epics lie in files named so: …Epics.ts.';
    return {
      ImportDeclaration(node) {
        if (node.specifiers.some(isEpicType)) context.report({ node, message });
      },
      CallExpression(node) {
        const [options] = node.arguments;
        const keys =
          options?.type === 'ObjectExpression' ? options.properties.map(({ key }) => key?.name) : [];
        if (['on', 'request', 'done'].every((key) => keys.includes(key)))
          context.report({ node: node.callee, message });
      },
    };
  },
};

/** Files whose rows a table of their bundle spreads, and the files that may be such tables. */
const ROWS = /[a-z](Epics|Slices|Screens|Startup|Openers)\.tsx?$/;
const TABLE = /(epics|slices|screens|startup|openers|store|stack|navigator)\.tsx?$/i;

/** Whether a table in the same folder or one above brings this file into its bundle. */
const isMounted = (file, root) => {
  const name = file.replace(/\.tsx?$/, '');
  for (let folder = path.posix.dirname(file); packageOf(`${folder}/`); folder = path.posix.dirname(folder)) {
    const spreads = `'./${path.posix.relative(folder, name)}'`;
    for (const table of readdirSync(path.join(root, folder)).filter((one) => TABLE.test(one))) {
      const isSpread = readFileSync(path.join(root, folder, table), 'utf8').includes(spreads);
      if (isSpread && (!ROWS.test(table) || isMounted(`${folder}/${table}`, root))) return true;
    }
  }
  return false;
};

const mountedRows = {
  create(context) {
    const file = fileOf(context);
    if (!BUNDLES.includes(packageOf(file)) || !ROWS.test(file) || isTest(file) || file.includes('/shared/'))
      return {};
    return {
      Program() {
        if (!existsSync(context.filename) || isMounted(file, context.cwd)) return;
        context.report({
          loc: FIRST_LINE,
          message: 'No table of the bundle spreads these rows, so nothing of them runs.',
        });
      },
    };
  },
};

export default {
  meta: { name: 'tavreno' },
  rules: { layers, 'epic-files': epicFiles, 'mounted-rows': mountedRows },
};
