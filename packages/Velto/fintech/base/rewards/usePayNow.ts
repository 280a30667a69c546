import { useNavigation, useRoute, type NavigationProp } from '@react-navigation/native';
import { navigateToPayOnCredit } from '../payrent/navigator/navigateToPayOnCredit';
import { PocTabRoutes } from '../payrent/shared/payRentTabs';

/** Begins a payment, with no category chosen. In the home of paying rent that is the tab beside. */
export const usePayNow = (): (() => void) => {
  const navigation = useNavigation<NavigationProp<Record<string, undefined>>>();
  const { name } = useRoute();
  return () => {
    navigateToPayOnCredit({ selectedOption: null });
    if (name === PocTabRoutes.rewardsTab) navigation.navigate(PocTabRoutes.paymentsTab);
  };
};
