/*
 * Takes a payer through Setu's bill pages and then through the Razorpay payment. A link is fetched
 * once the payer is logged in, and its page is shown until an address with the Setu marker turns
 * up. That address is read into a bill, an order is made for it, and the gateway opens after the
 * reading time. What follows is Setu's closing page, or a toast and the way back. Refs carry what
 * late callbacks must know at once, while state decides what is drawn.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { RazorpayCheckout } from '@tavreno/common/domain/checkout/RazorpayCheckout';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { useTryOnline } from '@tavreno/common/frame/network/useTryOnline';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { isValidHttpUrl } from '@tavreno/common/shared/utilities/urlSchemes';
import { LottieLoadingView } from '@tavreno/common/ui/loaders/LottieLoadingView';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { PocLoginModal } from '../../accounts/PocLoginModal';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { billStrings } from './billStrings';
import { getRazorpayOptions } from './getRazorpayOptions';
import { parseSetuUrl, SETU_MARKER } from './parseSetuUrl';
import type { BillData, SetuLink, SetuOrder } from './setuAnswers';
import { SetuBillPaymentActions } from './SetuBillPaymentActions';

/** So long the payer can read that it costs a fee, and go back. */
const READING_TIME = 4000;

/**
 * Both are needed: a login without user data still opens the login modal.
 */
const isKnown = (state: SuiteState): boolean =>
  Boolean(UserSelectors.getIsLoggedIn(state)) && !isEmpty(UserSelectors.getUserData(state));

/** Bills are chosen on Setu's pages. The one that is chosen is paid by the gateway, and Setu shows the rest. */
export const SetuLandingScreen = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<SuiteState>();
  const navigation = useSuiteNavigation();
  const [address, setAddress] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const [bill, setBill] = useState<BillData>();
  // Judged once, at mount; later only the modal's onClose changes it.
  const [isLoginOpen, setLoginOpen] = useState(() => !isKnown(getState()));
  // Comes with the link and goes out again with the order, so both belong to one session.
  const sessionId = useRef('');
  /** The redirect can be reported more than once. */
  const isOrdered = useRef(false);
  // Answers and payments can end after the screen is gone; their callbacks look here first.
  const isHere = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The toast is shown in any case, but going back is left out when another screen is in front,
  // since that one would be closed instead.
  const leaveWith = (message: string): void => {
    dispatch(showNewToast(message));
    if (navigation.isFocused()) backPress(navigation);
  };

  const openLink = (error: unknown, link?: SetuLink): void => {
    if (!isHere.current) return;
    if (error || !link || !isValidHttpUrl(link.link)) return setFailed(true);
    sessionId.current = link.sessionId;
    setAddress(link.link);
  };
  const fetchLink = (): void => {
    dispatch(SetuBillPaymentActions.getSetuOneTimeUrl({ cb: openLink }));
  };

  const tryAgain = (): void => {
    setFailed(false);
    fetchLink();
  };
  useTryOnline(hasFailed, tryAgain);

  // The payment's outcome only picks the toast. With an http address Setu's page is shown, whether
  // it was paid or not.
  const showResult = ({ postPaymentUrl = '' }: BillData, isPaid: boolean): void => {
    if (!isHere.current) return;
    if (isValidHttpUrl(postPaymentUrl)) setAddress(postPaymentUrl);
    else leaveWith(isPaid ? billStrings.paid : billStrings.notPaid);
  };

  const pay = (chosen: BillData, order: SetuOrder): void => {
    // Both handlers sit in one `then`, so an error thrown while showing success isn't taken for a
    // failed payment.
    new RazorpayCheckout().startPayment(getRazorpayOptions(order)).then(
      () => showResult(chosen, true),
      () => showResult(chosen, false),
    );
  };

  const followPage = (to: string): void => {
    if (isOrdered.current || !to.includes(SETU_MARKER)) return;
    // Set before anything else, and in a ref: a second report may come before the next render,
    // when state would still hold the old value.
    isOrdered.current = true;
    const chosen = parseSetuUrl(to);
    setBill(chosen);
    // Without an address the web page gives way to the loader, which now tells of the fee.
    setAddress('');
    const finalCb = (error: unknown, order?: SetuOrder): void => {
      if (!isHere.current) return;
      if (error || !order) leaveWith(billStrings.orderFailed);
      else timer.current = setTimeout(() => pay(chosen, order), READING_TIME);
    };
    dispatch(
      SetuBillPaymentActions.triggerSetuPaymentFlow({
        amount: chosen.amount,
        sessionId: sessionId.current,
        urlData: chosen,
        finalCb,
      }),
    );
  };

  const begin = useEffectEvent((): void => {
    if (isKnown(getState())) fetchLink();
  });
  useEffect(() => {
    // Set again here because React's strict mode runs the cleanup and then the effect a second
    // time.
    isHere.current = true;
    begin();
    return () => {
      isHere.current = false;
      // Leaving within the reading time thereby cancels the payment.
      clearTimeout(timer.current);
    };
  }, []);

  return (
    <>
      <Screen failed={hasFailed && tryAgain} scroll={false} testID="setuBills" title={billStrings.title}>
        {address ? (
          <WebPage onAddress={followPage} runsScripts={false} url={address} />
        ) : (
          !isLoginOpen && (
            <LottieLoadingView
              key={String(bill !== undefined)}
              text={bill && otherServicesStrings.extraFeesMsg}
            />
          )
        )}
      </Screen>
      <PocLoginModal
        isOpen={isLoginOpen}
        onClose={(isLoggedIn) => {
          setLoginOpen(false);
          if (isLoggedIn) fetchLink();
          else backPress(navigation);
        }}
      />
    </>
  );
};
