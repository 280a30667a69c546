/*
 * Takes the order from the route's `tpOrderData` and carries it out behind a loader. `start`
 * parses it and waits for the GST settings, then `buy` has the buyer's details checked and goes
 * one of three ways: to a plan already owned, to a property order, or to a new order for the plan.
 * The `step` ref, shared by the effects, moves from 'waiting' through 'asking' to 'ordered', or to
 * 'over' once the page gives up or unmounts. As `start` acts only in 'waiting', `buy` begins at
 * most once.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { getIsLoggedIn, getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { onBackPress } from '@tavreno/common/platform/backButton';
import { consoleLine } from '@tavreno/common/platform/consoleLine';
import { LottieLoadingView } from '@tavreno/common/ui/loaders/LottieLoadingView';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { TpUserDetailsCheck } from '../../accounts/detailsCheck/TpUserDetailsCheck';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import * as Actions from '../premiumPlanActions';
import { getGstValueForTp, isGstDataLoading } from '../state/ConfigDataSelectors';
import { askWhetherOwned } from '../state/ownsPlan';
import type { TpPaymentInfo } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { useTpCustomLogic } from '../state/useTpCustomLogic';
import { giveUpHostOrder, isPropertyOrder, parseHostOrder, readPurchase, type HostOrder } from './hostOrder';
import { leaveOrderScreen } from './orderScreen';

interface TpNativeOrderScreenProps {
  route: RouteProp<SuiteRoutes, 'TP_NATIVE_ORDER_SCREEN'>;
}

/** Runs an order that the host has begun. What its buyer sees comes over this page. */
export const TpNativeOrderScreen = ({ route }: TpNativeOrderScreenProps) => {
  const { tpOrderData = '', fromPage } = route.params ?? {};
  const navigation = useSuiteNavigation();
  const dispatch = useSuiteDispatch();
  const store = useStore<PremiumState>();
  const customLogic = useTpCustomLogic();
  const isLoading = useSuiteSelector(isGstDataLoading);
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  // A ref, not state: `buy` must see the current value after its awaits, not that of an old
  // render, and a change needs no redraw.
  const step = useRef<'waiting' | 'asking' | 'ordered' | 'over'>('waiting');

  // A rejection of any step in here reaches the `catch` in `start`, which gives up the host's
  // order.
  const buy = async (order: HostOrder, purchase: TpPaymentInfo): Promise<void> => {
    const check = new TpUserDetailsCheck({ navigation, dispatch, isTpFlow: true });
    const buyer = await check.checkNamePhoneEmailAndProceed(getUser(store.getState()), customLogic);
    // Ownership is asked for only if the order's config enables it. Otherwise `ownsPlan` is falsy
    // and the order goes ahead.
    const ownsPlan = order.payloadConfig?.dashboardNavEnabled && (await dispatch(askWhetherOwned()));
    // The page may have unmounted during the awaits. The throw then leads to `giveUpHostOrder`,
    // and no order is created for a closed page.
    if (step.current === 'over') {
      customLogic.runFallbackLogic();
      throw new Error('The page was closed meanwhile');
    }
    // Set before anything is dispatched, so that a logout from here on leaves the order screen.
    step.current = 'ordered';
    // The loader would lie over what comes now.
    if (ownsPlan || isPropertyOrder(order)) customLogic.runFallbackLogic();
    // Owning comes first, also for a property order. `replace` takes this page off the stack, so
    // going back doesn't return to it.
    if (ownsPlan) navigation.replace('TAVRENO_PREMIUM', { fromPage });
    else if (isPropertyOrder(order)) dispatch(Actions.createTmOrderFromNativePpp(order));
    else {
      // An email from the check replaces that of the purchase, and an empty one leaves it as it
      // was. The same object is then stored and ordered, so both carry the same email.
      const info = { ...purchase, ...(buyer.data.email && { email: buyer.data.email }) };
      dispatch(Actions.storeCurrentPaymentInfo(info));
      dispatch(Actions.createOrder(info));
    }
  };

  // As an effect event it reads the latest props without being a dependency. While the settings
  // load it returns with the step still 'waiting', and the change of `isLoading` calls it again.
  const start = useEffectEvent((isGstLoading: boolean): void => {
    if (step.current !== 'waiting') return;
    if (!tpOrderData) {
      step.current = 'over';
      dispatch(showNewToast('Something Went Wrong'));
      backPress(navigation);
      return;
    }
    try {
      const order = parseHostOrder(tpOrderData);
      dispatch(Actions.setBuyingProduct(null));
      // The settings may have been asked for since this page was drawn.
      if (isGstLoading || isGstDataLoading(store.getState())) return;
      const purchase = readPurchase(order, getGstValueForTp(store.getState()));
      // Set before `buy` runs, so that a later change of the loading flag can't begin a second
      // purchase.
      step.current = 'asking';
      // `buy` isn't awaited, so the surrounding `try` wouldn't see its rejection. That one is for
      // parsing and reading the order.
      buy(order, purchase).catch(() => giveUpHostOrder(order));
    } catch (error) {
      step.current = 'over';
      consoleLine(
        'Error in parsing tpOrderData in screen AppNavigationContainer',
        error instanceof Error ? error.message : error,
      );
      backPress(navigation);
    }
  });
  useEffect(() => start(isLoading), [isLoading]);

  useEffect(() => {
    // Who was logged in when it was ordered, and isn't any more, has no order here.
    if (!isLoggedIn && step.current === 'ordered') leaveOrderScreen();
  }, [isLoggedIn]);

  useEffect(
    () =>
      onBackPress(() => {
        // With another page on top, false leaves the press to other handlers.
        if (!navigation.isFocused()) return false;
        if (step.current === 'waiting') {
          step.current = 'over';
          giveUpHostOrder(parseHostOrder(tpOrderData));
        }
        // In the later steps the press is swallowed too, but nothing is given up: the order is
        // already under way.
        return true;
      }),
    [navigation, tpOrderData],
  );

  useEffect(
    () => () => {
      // Tells a `buy` that is still waiting that its page is gone.
      step.current = 'over';
    },
    [],
  );

  return <LottieLoadingView containerStyle={styles.above} />;
};

const styles = StyleSheet.create({ above: { elevation: 99 } });
