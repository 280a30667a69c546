import { useEffect, useEffectEvent, useState } from 'react';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { isPckgTrial } from '../packageKinds';
import { getAfterLoginPackageData, keepPlanForLogin, type PlanChoice, type PlanService } from './ownerShop';
import { findPlan, getPlansOnShelf, planServiceFrom, type Shelf } from './plansOnShelf';
import type { ShopWay } from './shopRoutes';

/** Without the key of a package: the default of the shelf. */
const choiceOf = ({ serviceType, isCommercial = false, packageType = '' }: ShopWay): PlanChoice => {
  const service = planServiceFrom(serviceType);
  return { service: isCommercial && service === 'PG' ? 'SELL' : service, isCommercial, packageType };
};

/** The packages on show, and the chosen one. What a guest has chosen is chosen again once they are logged in. */
export const useShelf = (way: ShopWay) => {
  const dispatch = useSellerDispatch();
  const isLoggedIn = Boolean(useSellerSelector(UserSelectors.getLoginAuthToken));
  const kept = useSellerSelector(getAfterLoginPackageData);
  const [first] = useState(() => (isLoggedIn && kept) || choiceOf(way));
  // Those to try have a sheet of their own.
  const isForTrial = isPckgTrial({ planName: first.packageType });
  const [choice, setChoice] = useState(isForTrial ? { ...first, packageType: '' } : first);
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
    wantsTrial: way.showTrial || isForTrial,
    choosePlan: (key: string): void => setChoice({ ...choice, packageType: key }),
    turnToService: (service: PlanService): void => turnTo({ ...choice, service }),
    turnToCategory: (isCommercial: boolean): void =>
      turnTo({ isCommercial, service: isCommercial && choice.service === 'PG' ? 'SELL' : choice.service }),
  };
};
