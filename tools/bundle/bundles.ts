/** The bundles that a host loads: `common` first, then the one whose root it opens. */
export type BundleName = 'common' | 'calculators' | 'news' | 'velto' | 'seller' | 'gallery';

interface Bundle {
  entry: string;
  roots: readonly string[];
  /** Never shipped. */
  browserOnly?: boolean;
}

export const BUNDLES: Partial<Record<BundleName, Bundle>> & { common: Bundle } = {
  common: { entry: 'packages/common/entry.ts', roots: ['CommonApp'] },
  calculators: { entry: 'packages/calculators/entry.ts', roots: ['CalculatorRegistry'] },
  news: { entry: 'packages/news/entry.ts', roots: ['NewsRegistry'] },
  velto: { entry: 'packages/Velto/fintech/base/entry.ts', roots: ['veltoRegistry'] },
  seller: { entry: 'packages/seller/views/entry.ts', roots: ['SellerApp'] },
  gallery: { entry: 'host/gallery/entry.ts', roots: ['KitGallery'], browserOnly: true },
};

export const bundleNames = Object.keys(BUNDLES) as BundleName[];
export const shippedBundleNames = bundleNames.filter((name) => !BUNDLES[name]?.browserOnly);
