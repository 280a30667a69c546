import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { tellPurchaseDenied } from '../pageV2/flow/tellPurchaseDenied';

/** Leads from what lies over the plans to where their page was opened from: a screen of ours, or the host’s. */
export const useLeavePlans = (isLanding: boolean) => {
  const navigation = useSuiteNavigation();
  const dispatch = useSuiteDispatch();
  return (): void => {
    if (!isLanding) dispatch(tellPurchaseDenied());
    const { index } = navigation.getState();
    if (index > 1) navigation.pop(2);
    else {
      navigation.goBack();
      backPress();
    }
  };
};
