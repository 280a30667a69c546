/** The bundles that the native host loads: `common` first, then the one whose root it opens. */
export type BundleName = 'common' | 'calculators' | 'news' | 'velto' | 'seller';

export const BUNDLES: Partial<Record<BundleName, { entry: string; roots: readonly string[] }>> & {
  common: { entry: string; roots: readonly string[] };
} = {
  common: { entry: 'packages/common/entry.ts', roots: ['CommonApp'] },
  calculators: { entry: 'packages/calculators/entry.ts', roots: ['CalculatorRegistry'] },
  news: { entry: 'packages/news/entry.ts', roots: ['NewsRegistry'] },
};

export const bundleNames = Object.keys(BUNDLES) as BundleName[];
