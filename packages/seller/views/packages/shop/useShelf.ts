import { useEffect, useEffectEvent, useState } from 'react';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { isPckgTrial } from '../packageKinds';
import { getAfterLoginPackageData, keepPlanForLogin, type PlanService } from './ownerShop';
import { findPlan, getPlansOnShelf, planServiceFrom, type Shelf } from './plansOnShelf';
import type { ShopWay } from './shopRoutes';

interface Choice extends Shelf {
  /** Without one, the default of the shelf. */
  packageType: string;
}

const choiceOf = ({ serviceType, isCommercial = false, packageType = '' }: ShopWay): Choice => {
  const service = planServiceFrom(serviceType);
  return {
    service: isCommercial && service === 'PG' ? 'SELL' : service,
    isCommercial,
    // Those to try have a sheet of their own.
    packageType: isPckgTrial({ planName: packageType }) ? '' : packageType,
  };
};

/** The packages on show, and the chosen one. What a guest has chosen is chosen again once they are logged in. */
export const useShelf = (way: ShopWay) => {
  const dispatch = useSellerDispatch();
  const isLoggedIn = useSellerSelector(UserSelectors.getIsLoggedIn);
  const kept = useSellerSelector(getAfterLoginPackageData);
  const [choice, setChoice] = useState<Choice>(() => choiceOf((isLoggedIn && kept) || way));
  // The page on which it was chosen still lies beneath the login: it must leave that to the next one.
  const takeKept = useEffectEvent(() => {
    if (isLoggedIn && kept) dispatch(keepPlanForLogin(null));
  });
  useEffect(() => takeKept(), []);

  const { mainScreenPackages: main, moreScreenPackages: more } = useSellerSelector((state) =>
    getPlansOnShelf(state, choice),
  );
  const { packageType } = choice;
  const plans = findPlan(more, packageType) ? more : main;
  const plan = packageType
    ? findPlan(plans, packageType)
    : (plans.find(({ isPopular }) => isPopular) ?? plans[0]);

  const turnTo = (shelf: Shelf): void => setChoice({ ...shelf, packageType: '' });
  return {
    shelf: choice,
    plans,
    plan,
    choosePlan: (key: string): void => setChoice({ ...choice, packageType: key }),
    turnToService: (service: PlanService): void => turnTo({ ...choice, service }),
    turnToCategory: (isCommercial: boolean): void =>
      turnTo({ isCommercial, service: isCommercial && choice.service === 'PG' ? 'SELL' : choice.service }),
  };
};
