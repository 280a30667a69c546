import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import type { SellerRoutes } from './shared/SellerRoutes';
import { comingScreens } from './shell/comingScreens';
import { SellerShell } from './shell/SellerShell';
import { shellScreens } from './shell/shellScreens';

export interface SellerProps {
  isDeeplink?: boolean;
  /** The host opens a single page by it. */
  initialRouteName?: string;
}

/** Every screen of the seller app: a capability joins with a line. */
const sellerScreens: ScreenRows<SellerRoutes> = { ...comingScreens, ...shellScreens };

export const SellerNavigator = ({ isDeeplink }: SellerProps) => {
  useBundleInfo(BUNDLE_KEYS.SELLER, isDeeplink);
  return (
    <SellerShell>
      <ScreenStack initialRoute="sellerHome" rows={sellerScreens} />
    </SellerShell>
  );
};
