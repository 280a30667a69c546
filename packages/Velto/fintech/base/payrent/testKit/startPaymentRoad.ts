import type { Store } from 'redux';
import { filter, mergeMap } from 'rxjs';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { protectionEpics } from '../../insurance/protectionEpics';
import { setPocModalRef } from '../../shared/modalRefs';
import { GlobalLoadingSelectors } from '../../shared/selectors/GlobalLoadingSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { checkoutEpics } from '../checkout/checkoutEpics';
import type { PocModalOptions } from '../modal/POC_DEFAULT_VALUES';
import { payRentEpics } from '../payrentEpics';
import { getIsPaying } from '../payment/paymentRun';
import type { PaymentRoad } from '../payment/runPayment';
import { POCActions } from '../state/POCActions';
import { startPayRent } from './startPayRent';

interface Page {
  name: string;
  params?: { type?: string; subtitle?: string; onRetry?: () => void };
}

interface Drawn {
  props: Record<string, (...given: unknown[]) => void>;
}

/** In place of the sheet that asks about a payment in doubt: it is gone at once. */
const questionsGo: AppEpic<SuiteState> = (actions, state) =>
  actions.pipe(
    filter(OpenPaymentActions.closeQuestion.match),
    mergeMap(({ payload }) => {
      const { question } = state.value.openPayments;
      payload.whenGone();
      return question ? [OpenPaymentActions.questionGone(question)] : [];
    }),
  );

type Instead = NonNullable<Parameters<typeof startPayRent>[0]['instead']>;

/** What a payment needs, with the pages and sheets that it leads to written down. Wants fake timers. */
export const startPaymentRoad = async (person?: string, more: readonly AppEpic<SuiteState>[] = []) => {
  let answerOf: Instead = () => undefined;
  const app = await startPayRent({
    epics: [...payRentEpics, ...checkoutEpics, ...protectionEpics, questionsGo, ...more],
    instead: (request) => answerOf(request),
    person,
  });
  const { dispatch, getState, ask, sent } = app;
  const pages: Page[] = [];
  const open = (name: string, params?: object): void => void pages.push({ name, params });
  const navigator = {
    getCurrentRoute: () => pages.at(-1),
    getRootState: () => ({ routes: [] }),
    goBack: () => void pages.pop(),
    navigate: open,
    resetRoot: ({ routes }: { routes: Page[] }) => open(routes.at(-1)?.name ?? ''),
  };
  setNavigationRef('VELTO', { current: navigator } as never);
  let sheet: PocModalOptions | undefined;
  setPocModalRef({
    openModal: (options: PocModalOptions) => {
      open('SHEET');
      sheet = options;
    },
    closeModal: (whenGone?: () => void) => {
      pages.pop();
      sheet?.onModalClose();
      whenGone?.();
    },
  });
  const replace = (name: string, params?: object): void => {
    pages.pop();
    open(name, params);
  };
  const navigation = { navigate: open, push: open, replace, isFocused: () => true };
  const road: PaymentRoad = { store: app as unknown as Store<SuiteState>, navigation: navigation as never };
  dispatch(
    POCActions.saveFendlowOptions([
      { id: 1, rentType: 'House Rent', minAmount: 3000, maxAmount: 300_000 },
      { id: 2, rentType: 'Maintenance', minAmount: 500, maxAmount: 50_000 },
    ]),
  );
  return {
    ...app,
    road,
    pages,
    /** Runs until everything rests, or for as long as a payer may wait. */
    wait: (ms = 10_000) => jest.advanceTimersByTimeAsync(ms),
    /** From now on the services answer like this. */
    answer: (instead: Instead) => void (answerOf = instead),
    /** Of the open sheet about a payment in doubt. */
    doubt: () => getState().openPayments.question,
    lastPage: () => pages.at(-1)?.name,
    /** Props of what the open sheet shows. */
    sheetProps: () => (sheet?.renderedComponent() as Drawn | undefined)?.props ?? {},
    asked: (part: string) => sent.filter(({ url }) => url.includes(part)).length,
    isLoading: () => GlobalLoadingSelectors.getisPOCFullScreenLoader(getState()) || getIsPaying(getState()),
    ledger: () => ask<{ amount: number }[]>('_control/ledger'),
    /** The stand-in gateway charges the order, like the host's page does. */
    charge: async (options: object): Promise<Record<string, unknown>> => {
      const { order_id: orderId, amount } = options as { order_id: string; amount: number };
      return ask('gateways/charges', { orderId, amount, card: '4111 1111' });
    },
  };
};
