/*
 * Shows the verification page at the address kept in the store and watches where it leads.
 * Reaching the completed path, or going back, dispatches the check of the outcome and leaves the
 * screen. A page that fails to load shows an error message instead and leaves too. All three ways
 * go through one function that acts once.
 */
import { useRef } from 'react';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { showErrorMessage } from '../../shared/generalActions';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { KYC_COMPLETED_PATH } from './KycActionFooter';
import { fetchKycDoneStatus } from './kycActions';
import { KycSellerSelectors } from './sellerEKyc';

/** What stands behind the path, any page may say. */
const isCompleted = (address: string): boolean =>
  (address.split(/[#?]/, 1)[0] ?? '').includes(KYC_COMPLETED_PATH);

/** The page of the service that verifies. However it is left, the back end is asked what has come of it. */
export const SellerEKycWebView = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const url = useSellerSelector((state) => KycSellerSelectors.getSellerEKyc(state).url);
  // A ref changes at once, so a second call before the next render already sees it; state would
  // still read false.
  const hasLeft = useRef(false);

  const leave = (tell: () => void): void => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    tell();
    backPress(navigation);
  };
  const askForOutcome = (): void => {
    dispatch(fetchKycDoneStatus({ status: otherServicesStrings.approved }));
  };

  return (
    <Screen onBack={() => leave(askForOutcome)} scroll={false} testID="kycPage" title="Verify yourself">
      <WebPage
        incognito
        mayOpen={(address) => !isCompleted(address)}
        onAddress={(address) => {
          // For "/next?to=" followed by the completed path, the part before "?" is compared, so
          // the seller stays.
          if (isCompleted(address)) leave(askForOutcome);
        }}
        onFailed={() => leave(() => dispatch(showErrorMessage({})))}
        url={url ?? undefined}
      />
    </Screen>
  );
};
