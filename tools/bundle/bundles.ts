/** The bundles that a host loads: `common` first, then the one whose root it opens. */
export type BundleName = 'common' | 'calculators' | 'news' | 'velto' | 'seller' | 'gallery';

interface FirstScreen {
  /** Something that it says without a back end. */
  text: string;
  /** The screens whose code may run for it: all others wait until they are opened. */
  screens: readonly string[];
  /** What is measured: until an element with this `testID` is there, for somebody who is logged in if need be. */
  element: string;
  user?: string;
}

interface Bundle {
  entry: string;
  roots: readonly string[];
  /** What each of its roots opens with. The common bundle draws nothing. */
  first?: FirstScreen;
  /** Never shipped. */
  browserOnly?: boolean;
}

export const BUNDLES: Partial<Record<BundleName, Bundle>> & { common: Bundle } = {
  common: { entry: 'packages/common/entry.ts', roots: ['CommonApp'] },
  calculators: {
    entry: 'packages/calculators/entry.ts',
    roots: ['CalculatorRegistry'],
    first: { text: 'EMI Calculator', screens: ['EmiCalculatorScreen'], element: 'calculate' },
  },
  news: {
    entry: 'packages/news/entry.ts',
    roots: ['NewsRegistry'],
    first: { text: 'Home news', screens: ['NewsScreen'], element: 'newsHome' },
  },
  velto: {
    entry: 'packages/Velto/fintech/base/entry.ts',
    roots: ['veltoRegistry'],
    first: {
      text: 'Home Loan Calculators',
      screens: ['FeatureNotAvailableScreen', 'VeltoLandingScreen'],
      element: 'veltoLanding',
    },
  },
  seller: {
    entry: 'packages/seller/views/entry.ts',
    roots: ['SellerApp'],
    first: {
      text: 'Welcome to Tavreno',
      screens: ['SellerLoginCardScreen'],
      element: 'homeTab',
      user: 'farah-siddiqui',
    },
  },
  gallery: { entry: 'host/gallery/entry.ts', roots: ['KitGallery'], browserOnly: true },
};

export const bundleNames = Object.keys(BUNDLES) as BundleName[];
export const shippedBundleNames = bundleNames.filter((name) => !BUNDLES[name]?.browserOnly);
