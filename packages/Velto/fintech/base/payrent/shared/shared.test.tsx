/*
 * Tests the fee hook, the verdict on a payee, the global loader and the banner of messages against
 * a store from startPayRent. Each test dispatches real actions through does, then looks at the
 * screen, the recorded actions or the requests. The epics passed to the store decide what may
 * answer: none, a mere listener, or the full set.
 */
import { filter, ignoreElements, tap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { act, render, screen } from '@testing-library/react-native';
import { renderWith, settle } from 'test-kit';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { Provider } from 'react-redux';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { PaymentRunActions } from '../payment/paymentRun';
import { setupEpics } from '../setup/setupEpics';
import { inComponentKeys } from '../state/formComponents';
import { POCActions } from '../state/POCActions';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { startPayRent } from '../testKit/startPayRent';
import { InfoMessagesBanner } from './InfoMessagesBanner';
import { PocGlobalLoader } from './PocGlobalLoader';
import { SelfTransferBanner } from './SelfTransferBanner';
import { useConvFeeOnValidForm } from './useConvFeeOnValidForm';
import { useResetSelfTransferCheck } from './useResetSelfTransferCheck';

// The components must register with the same module that pressBack comes from, or the press would
// not reach them.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

type Dispatch = Awaited<ReturnType<typeof startPayRent>>['dispatch'];
/**
 * Dispatches everything within one act, then lets the work that follows settle, so the checks
 * after it see the final state.
 */
const does = async (dispatch: Dispatch, ...actions: Parameters<Dispatch>[0][]) => {
  act(() => actions.forEach((action) => void dispatch(action)));
  await settle();
};

const type = (component: 'amount' | 'landlordName' | 'tenantName', value: string) =>
  POCActions.updateInputValue({ component: inComponentKeys[component], value, isValid: true });

/**
 * The last entry confirms the IFSC and so completes the form. Without it everything else is valid,
 * yet the form counts as incomplete.
 */
const PAYEE = [
  type('amount', '15,000'),
  type('landlordName', 'Ravi Rao'),
  type('tenantName', 'Arjun Mehta'),
  POCActions.updateAccountNos('123456789012'),
  POCActions.updateReEnterAccountNos('123456789012'),
  POCActions.verfiyIfscSuccess({ code: 'HDFC0000001', address: 'HDFC', status: reqStatus.success }),
];

test('the fee is asked for once for each change of a complete form, while its page is in front', async () => {
  const flows: unknown[] = [];
  // Only records the flow of each request for the fee. ignoreElements keeps the action from being
  // emitted again, which would dispatch it anew without end.
  const listen: AppEpic = (actions) =>
    actions.pipe(
      filter(({ type: name }) => name === POCActions.fetchConvFee.type),
      tap(({ payload }) => flows.push(fieldsOf(payload).paymentFlow)),
      ignoreElements(),
    );
  const store = await startPayRent({ epics: [listen] });
  const Form = () => {
    useConvFeeOnValidForm('ONBOARDING');
    return null;
  };
  const { navigation } = renderWith(store, Form);
  // All but the IFSC: no fee may be asked for yet.
  await does(store.dispatch, ...PAYEE.slice(0, -1));
  expect(flows).toEqual([]);
  await does(store.dispatch, ...PAYEE.slice(-1));
  expect(flows).toEqual(['ONBOARDING']);

  // The account is complete, but the payee is paid to a UPI id that nobody has checked.
  await does(store.dispatch, POCActions.onboardingSwitchToUpi(), type('amount', '16,000'));
  expect(flows).toEqual(['ONBOARDING']);
  // While the form was incomplete the hook remembered an empty text, so the completed form counts
  // as a change and brings the second request.
  await does(store.dispatch, POCActions.onboardingSwitchToBankAccount());
  expect(flows).toHaveLength(2);

  // With another page in front the hook leaves the new amount alone, so the count stays at two.
  act(() => navigation.navigate('before'));
  await does(store.dispatch, type('amount', '17,000'));
  expect(flows).toHaveLength(2);
});

test('the verdict on a payee shows until the payee or the page changes', async () => {
  const { getState, ...store } = await startPayRent({ epics: [] });
  const Page = () => {
    useResetSelfTransferCheck();
    return <SelfTransferBanner />;
  };
  const { unmount } = render(
    <Provider store={store.redux}>
      <Page />
    </Provider>,
  );
  // Put straight into the store, as no epic runs here that could check the payee.
  const block = ValidateTransfersActions.success({ selfTransferDisabled: true });
  await does(store.dispatch, block);
  expect(screen.getByText(/own account/)).toBeTruthy();
  await does(store.dispatch, type('tenantName', 'Somebody'));
  expect(screen.queryByText(/own account/)).toBeNull();
  // The verdict has to be there again before unmounting, or the last check would pass without the
  // cleanup having done anything.
  await does(store.dispatch, block);
  unmount();
  expect(getState().validateSelfTransfer.data).toBeNull();
});

test('while a payment is under way nothing leads back', async () => {
  const store = await startPayRent({ epics: [] });
  const { opened } = renderWith(store, PocGlobalLoader);
  expect(screen.queryByTestId('full_loader')).toBeNull();
  await does(store.dispatch, POCActions.togglePOCFullScreenLoader(true));
  expect(screen.getByTestId('full_loader')).toBeTruthy();
  // The cover alone does not bring the text; that waits for the payment run to ask.
  expect(screen.queryByText(/whether your payment went through/)).toBeNull();
  await does(store.dispatch, PaymentRunActions.asks(true));
  expect(screen.getByText(/whether your payment went through/)).toBeTruthy();
  // True means that the press was handled, so nothing further acts on it.
  expect(pressBack()).toBe(true);
  expect(opened).toEqual([]);
});

test('what the back end says to everybody is asked for once, by who is logged in', async () => {
  const { urls, ...store } = await startPayRent({ epics: setupEpics });
  renderWith(store, InfoMessagesBanner);
  await settle();
  expect(urls()).toHaveLength(1);
  // The second banner shares the store with the first and finds the messages there, so the count
  // of requests stays at one.
  screen.unmount();
  renderWith(store, InfoMessagesBanner);
  await settle();
  expect(urls()).toHaveLength(1);
});
