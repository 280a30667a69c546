/*
 * Puts the whole suite on screen: one table of screens, the navigator that shows them, and the
 * sheets and helpers that live beside it. The table spreads the rows of each capability, and where
 * a name occurs twice the later entry wins. That is how the outcome screens and
 * INSURANCE_SCUCCESS_SCREEN, listed after the rows wrapped with `FeatureNotAvailableScreen`, stay
 * outside that wrapper. Moving them above it would let a wrapped row of the same name replace
 * them. Both navigators get this same table, so a screen added to it is known whichever way the
 * suite was opened.
 */
import { LinkReceiver } from '@tavreno/common/domain/shell/LinkReceiver';
import { RouteFollower } from '@tavreno/common/domain/shell/RouteFollower';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { rowsBehind } from '@tavreno/common/frame/navigation/rowsBehind';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import { Section } from '@tavreno/common/ui/screens/Section';
import { accountsScreens } from './accounts/accountsScreens';
import { RazorPayModalNavigationStack } from './insurance/checkout/FinCheckoutStack';
import { insuranceScreens } from './insurance/insuranceScreens';
import { lendingScreens } from './lending/lendingScreens';
import { checkoutScreens } from './payrent/checkout/checkoutScreens';
import { SubscriptionSheet } from './payrent/subscription/SubscriptionSheet';
import { ContactSheet } from './search/contact/ContactSheet';
import { filterScreens } from './search/filters/filterScreens';
import { pickerScreens } from './search/pickers/pickerScreens';
import { propertyScreens } from './search/property/propertyScreens';
import { requirementScreens } from './search/requirement/requirementScreens';
import { resultsScreens } from './search/results/resultsScreens';
import { savedScreens } from './search/saved/savedScreens';
import { VeltoLandingScreen } from './landing/VeltoLandingScreen';
import { PaymentChecks } from './payrent/PaymentChecks';
import { PocModalHost } from './payrent/modal/PocModalHost';
import { PocDeferredLauncher } from './payrent/navigator/PocDeferredLauncher';
import { PocNavigator, type PocNavigatorProps } from './payrent/navigator/PocNavigator';
import { outcomeScreens } from './payrent/outcome/outcomeScreens';
import { payrentScreens } from './payrent/payrentScreens';
import { PocGlobalLoader } from './payrent/shared/PocGlobalLoader';
import { RazorPayModalNavigationStack as PremiumCheckoutStack } from './premium/checkout/TpCheckoutStack';
import { PromiseNudge } from './premium/kit/PromiseNudge';
import { SurpriseModalHost } from './premium/gift/SurpriseModalHost';
import { TpContactNudge } from './premium/manager/callback/TpContactNudge';
import { premiumScreens } from './premium/premiumScreens';
import { TpPurchaseStatusHandler } from './premium/purchase/TpPurchaseStatusHandler';
import { rewardsScreens } from './rewards/rewardsScreens';
import { SCREENS } from './shared/SCREENS';
import type { SuiteRoutes } from './shared/SuiteRoutes';
import { developerScreens } from './shell/developer/developerScreens';
import { FeatureNotAvailableScreen } from './shell/restrictedUser/FeatureNotAvailableScreen';
import { OverScreens } from './shell/links/OverScreens';
import { startSuiteLinkQueue } from './shell/links/startSuiteLinkQueue';
import { suiteLinkUtilities } from './shell/links/suiteLinkUtilities';
import { shellScreens } from './shell/shellScreens';
import { SuiteShell } from './shell/SuiteShell';
import { updateScreens } from './shell/update/updateScreens';
import { HostModalFrame } from './support/fraud/HostModalFrame';
import { supportScreens } from './support/supportScreens';
import { transactionsScreens } from './transactions/transactionsScreens';

/** By a name of `NATIVE_TO_RN_ROUTE_MAP` the host opens another page than the front page. */
export interface VeltoProps extends Partial<PocNavigatorProps> {
  /**
   * Tells that a link opened the suite. It is passed on to `useBundleInfo` and to `LinkReceiver`,
   * and taken out of the props before the rest reach `PocNavigator`. The inherited props are all
   * optional here, so the navigator has to check `initialRouteName` before it can hand it on.
   */
  isDeeplink?: boolean;
}

/** Every screen of the suite: a capability joins with a line. The host and links open any of them. */
const suiteScreens: ScreenRows<SuiteRoutes> = {
  ...rowsBehind(FeatureNotAvailableScreen, {
    VELTO_LANDING_SCREEN: { getComponent: () => VeltoLandingScreen },
    ...shellScreens,
    ...payrentScreens,
    ...checkoutScreens,
    ...accountsScreens,
    ...supportScreens,
    ...transactionsScreens,
    ...rewardsScreens,
    ...insuranceScreens,
    ...lendingScreens,
    ...premiumScreens,
    ...pickerScreens,
    ...filterScreens,
    ...resultsScreens,
    ...propertyScreens,
    ...savedScreens,
    ...requirementScreens,
    ...updateScreens,
    ...developerScreens,
  }),
  // Who has paid reads how that ended, also when they turn out meanwhile to be where nothing is offered.
  ...outcomeScreens,
  INSURANCE_SCUCCESS_SCREEN: insuranceScreens.INSURANCE_SCUCCESS_SCREEN,
};

/**
 * A given `initialRouteName` selects `PocNavigator`. A missing or empty one leads to the landing
 * screen in a plain `ScreenStack`, which gets none of the host's other props. The sheets come
 * after the navigator, so they are drawn over its screens, and they share one `Section` that
 * renders nothing in their place if it fails, while the screens stay outside it. Their content is
 * given as a function, so it is built inside that section. `PocDeferredLauncher` and
 * `LinkReceiver` stand outside the modal frame and the shell, so they don't depend on what those
 * two choose to render.
 */
export const VeltoNavigator = ({ isDeeplink, initialRouteName, ...given }: VeltoProps) => {
  // A hook, so it stays above the choice between the two navigators and runs on each render. The
  // key is the same one that `LinkReceiver` gets below; a change to one has to be made to both.
  useBundleInfo(BUNDLE_KEYS.VELTO, isDeeplink);
  return (
    <>
      <HostModalFrame isModal={given.isModal}>
        <SuiteShell>
          <RouteFollower utilities={suiteLinkUtilities} />
          {initialRouteName ? (
            <PocNavigator {...given} initialRouteName={initialRouteName} rows={suiteScreens} />
          ) : (
            <ScreenStack initialRoute={SCREENS.VELTO_LANDING_SCREEN} rows={suiteScreens} />
          )}
          <PocGlobalLoader />
          <Section name="pay-rent sheets" renderFailure={() => null} waitsWithHeight={0}>
            {() => (
              <OverScreens>
                <PocModalHost />
                <PaymentChecks />
                <SubscriptionSheet />
                <ContactSheet />
                <TpContactNudge />
                <RazorPayModalNavigationStack />
                <PremiumCheckoutStack />
                <TpPurchaseStatusHandler />
                <SurpriseModalHost />
                <PromiseNudge />
              </OverScreens>
            )}
          </Section>
        </SuiteShell>
      </HostModalFrame>
      <PocDeferredLauncher />
      <LinkReceiver bundle={BUNDLE_KEYS.VELTO} isOpenedByLink={isDeeplink} startQueue={startSuiteLinkQueue} />
    </>
  );
};
