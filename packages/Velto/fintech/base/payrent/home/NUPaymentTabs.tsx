/*
 * Shows the payment options in one of two frames, depending on login. With a login they are the
 * first tab, followed by what payrentTabs holds, and going back from the tabs is put to a question
 * first. Without a login the same screen stands alone in its version wrapper.
 */
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { rowBehind } from '@tavreno/common/frame/navigation/rowsBehind';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { PocVersionTabWrapper, PocVersionWrapper } from '../../shell/update/PocVersionWrapper';
import { useLeavingQuestion } from '../exit/useLeavingQuestion';
import { payrentTabs } from '../payrentTabs';
import { NUPaymentOptionsScreenV4 } from './NUPaymentOptionsScreenV4';
import type { PocTabRow } from './PocTabRow';
import { PocTabs } from './PocTabs';
import { usePaymentLanding, type PaymentLandingProps } from './usePaymentLanding';

/**
 * Built once when the module loads, so the first tab stays the same object from render to render.
 */
const OPTIONS = rowBehind<PocTabRow>(PocVersionTabWrapper, {
  route: 'optionTab',
  getComponent: () => NUPaymentOptionsScreenV4,
});

/** The home of who has never paid here. Without a login there is nothing beside the payments. */
export const NUPaymentTabs = (props: PaymentLandingProps) => {
  const navigation = useSuiteNavigation();
  const askBeforeLeaving = useLeavingQuestion();
  const { tabName } = usePaymentLanding(props);
  const isLoggedIn = useSuiteSelector(UserSelectors.getIsLoggedIn);
  // The return comes after all the hooks, so their order holds when the login changes between two
  // renders.
  if (!isLoggedIn)
    return (
      <PocVersionWrapper>
        <NUPaymentOptionsScreenV4 />
      </PocVersionWrapper>
    );
  return (
    <PocTabs
      beside={payrentTabs}
      first={OPTIONS}
      onLeave={() => askBeforeLeaving(() => backPress(navigation))}
      tabName={tabName}
    />
  );
};
