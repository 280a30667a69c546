import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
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

/** Offers a better plan when it is time to. Answers whether that is over, so that something else may be asked. */
export const useUpgradeOffer = (): boolean => {
  const store = useStore<PremiumState>();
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
        end();
        store.dispatch(handleUpgradeVisibility({ isUpgradeModalVisible: false }));
      } else if (step === 'waiting' && modal) end();
      else if (step === 'waiting' && item) {
        step = 'over';
        const callback = (isVisible: boolean): void => {
          if (!isVisible) return end();
          store.dispatch(openDashboardModal('ContentModal', { item, isOffer: true }));
          step = 'open';
        };
        store.dispatch(handleUpgradeVisibility({ isUpgradeModalVisible: true, callback }));
      }
    };
    const stop = store.subscribe(look);
    // They may be known from an earlier visit.
    const timer = setTimeout(look, 0);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [store, isDue]);

  return isOver;
};
