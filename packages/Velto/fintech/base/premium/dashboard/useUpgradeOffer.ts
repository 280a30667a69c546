/*
 * Decides once whether an upgrade offer is due, then follows the store and the page's focus until
 * the offer has been shown and closed, or given up. The step variable lives in the effect and goes
 * from waiting to open to over; each store change, each focus and one timer lead to the same look
 * function. The caller gets true as soon as nothing more is to come, which is at once when no
 * offer was due.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { handleUpgradeVisibility } from '../premiumPlanActions';
import { isTpUpgradeDue } from '../state/isTpUpgradeDue';
import type { PremiumState } from '../state/PremiumState';
import { openDashboardModal } from './dashboardModals';

const isOfferDue = ({ tenantMonitization }: PremiumState): boolean => {
  const { premiumUserData, upgradePreviousTime } = tenantMonitization;
  return (
    !isEmpty(premiumUserData.upgrade_products?.products) &&
    isTpUpgradeDue(premiumUserData.current_plan?.start_date_time, upgradePreviousTime)
  );
};

/** Plans that don't come are no reason never to ask anything else. */
const PATIENCE = 10_000;

/** Offers a better plan when it is time to. Answers whether that is over, so that something else may be asked. */
export const useUpgradeOffer = (): boolean => {
  const store = useStore<PremiumState>();
  const navigation = useSuiteNavigation();
  // Read on the first render only, so a later change in the store doesn't start an offer on an
  // open dashboard.
  const [isDue] = useState(() => isOfferDue(store.getState()));
  const [isOver, setOver] = useState(!isDue);

  useEffect(() => {
    if (!isDue) return undefined;
    let step: 'waiting' | 'open' | 'over' = 'waiting';
    const end = (): void => {
      step = 'over';
      setOver(true);
    };
    const look = (): void => {
      const { upgradePackages, upgradeCommonModalType } = store.getState().tenantMonitization;
      const { commonModalType: modal } = upgradeCommonModalType;
      const item = upgradePackages?.products?.[0];
      if (step === 'open' && modal !== 'ContentModal') {
        // The step has to change before the dispatch. A dispatch runs look again at once, and with
        // the step still 'open' it would come back here without end.
        end();
        store.dispatch(handleUpgradeVisibility({ isUpgradeModalVisible: false }));
      } else if (step !== 'waiting' || !navigation.isFocused()) return;
      else if (modal) end();
      else if (item) {
        // Keeps later store changes from asking twice. The hook still answers false, since only
        // end sets isOver.
        step = 'over';
        const callback = (isVisible: boolean): void => {
          if (!isVisible) return end();
          store.dispatch(openDashboardModal('ContentModal', { item, isOffer: true }));
          // Set after the modal was dispatched, so that a look during that dispatch doesn't take
          // it for one already closed.
          step = 'open';
        };
        store.dispatch(handleUpgradeVisibility({ isUpgradeModalVisible: true, callback }));
      }
    };
    const stop = store.subscribe(look);
    const stopFocus = navigation.addListener('focus', look);
    // They may be known from an earlier visit.
    const timer = setTimeout(look, 0);
    const patience = setTimeout(() => {
      if (step === 'waiting') end();
    }, PATIENCE);
    return () => {
      stop();
      stopFocus();
      clearTimeout(timer);
      clearTimeout(patience);
    };
  }, [store, navigation, isDue]);

  return isOver;
};
