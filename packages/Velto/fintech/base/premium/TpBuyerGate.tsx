import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { LottieLoadingView } from '@tavreno/common/ui/loaders/LottieLoadingView';
import { getIsLoggedIn, getIsPaidProfile, getProfileUuid } from '../shared/selectors/UserSelectors';
import { useSuiteDispatch } from '../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { fetchTPUserData } from './premiumPlanActions';
import { TavrenoPremiumScreen } from './purchase/TavrenoPremiumScreen';
import { TpPlanSelectors } from './state/TpPlanSelectors';

/** Shows a buyer their plan, and everybody else what lies in it: a shop. Who logs in there is looked at again. */
export const TpBuyerGate = ({ children }: { children: ReactNode }) => {
  const dispatch = useSuiteDispatch();
  /** Somebody else, or the same with a plan, is asked about anew. */
  const person = useSuiteSelector((state) =>
    getIsLoggedIn(state) ? `${getProfileUuid(state)} ${getIsPaidProfile(state)}` : '',
  );
  const ownsPlan = !isEmpty(useSuiteSelector(TpPlanSelectors.getPremiumUserData));
  const [isChecked, setChecked] = useState(!person);

  useEffect(() => {
    if (!person) return;
    // Without an answer nobody is kept from the shop: a purchase looks once more.
    const check = createPromiseDispatch(fetchTPUserData, dispatch).catch(() => undefined);
    void check.then(() => setChecked(true));
  }, [dispatch, person]);

  if (person && ownsPlan) return <TavrenoPremiumScreen />;
  // Once it is open, a shop isn't taken away to look again.
  if (person && !isChecked) return <LottieLoadingView containerStyle={styles.above} />;
  return children;
};

const styles = StyleSheet.create({ above: { elevation: 99 } });
