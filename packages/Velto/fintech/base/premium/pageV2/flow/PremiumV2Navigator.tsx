import { useEffect, useRef, useState } from 'react';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos } from '@tavreno/common/platform/platform';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import type { TpV2Params } from '../pageV2Routes';
import { pageV2Screens } from '../pageV2Screens';
import { TP_SCREENS } from '../TP_SCREENS';
import { PremiumV2Context } from './PremiumV2Context';

const MAIN_PAGES = {
  TAVRENO_PREMIUM: TP_SCREENS.TP_COMBO_LBD_V1,
  TM_LANDING_PAGE: TP_SCREENS.TP_LANDING_V2,
  TENANT_PREMIUM_BLOCKER_SCREEN: TP_SCREENS.TP_BLOCKER_V2,
} as const;

type ShopRoute = keyof typeof MAIN_PAGES;

/** The main page behind a route of the suite. */
const getCustomInitialRouteName = (parentRoute: ShopRoute) => MAIN_PAGES[parentRoute];

/** Counts how often somebody has signed out here: a shop begins anew then. */
const useSignOuts = (): number => {
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const [seen, setSeen] = useState({ isLoggedIn, signOuts: 0 });
  if (seen.isLoggedIn !== isLoggedIn)
    setSeen({ isLoggedIn, signOuts: seen.signOuts + (seen.isLoggedIn ? 1 : 0) });
  return seen.signOuts;
};

interface PremiumV2NavigatorProps {
  route: { readonly name: ShopRoute; readonly params?: TpV2Params };
}

/** The plan's second shop: its pages, and the sheets over them. */
export const PremiumV2Navigator = ({ route }: PremiumV2NavigatorProps) => {
  const { name, params = {} } = route;
  const buyingRef = useRef(false);
  const signOuts = useSignOuts();
  const initialRoute = getCustomInitialRouteName(name);

  useEffect(() => {
    if (isIos()) NewBridgeModule.disableSwipeBackGesture?.();
  }, []);

  return (
    <PremiumV2Context value={{ params, buyingRef }}>
      <ScreenStack
        initialParams={{ ...params, rountName: initialRoute }}
        initialRoute={initialRoute}
        // Another link to the same page is another visit.
        key={`${signOuts} ${JSON.stringify(params)}`}
        rows={pageV2Screens}
      />
    </PremiumV2Context>
  );
};
