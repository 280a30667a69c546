import type { FluxAction } from '@tavreno/common/frame/state/action';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { getVeltoServices } from './landingActions';

type Send = (action: FluxAction) => unknown;

/** What was sent before the store was at hand. */
const waiting: FluxAction[] = [];
let send: Send = (action) => waiting.push(action);

/**
 * Asks for what several screens need once in a login. The flags say that it was asked for, not that it came; a
 * sign-out resets them.
 */
export const LandingDispatcher = Object.seal({
  isRentpayCalled: false,
  istavrenoVeltoCalled: false,
  isZpfCalled: false,

  assignDispatch: (dispatch: Send): void => {
    send = dispatch;
    for (const action of waiting.splice(0)) dispatch(action);
  },
  sendTavrenoVeltoDispatches: (): void => {
    LandingDispatcher.istavrenoVeltoCalled = true;
    send(getVeltoServices());
  },
  /** The tenant's record, as the paying of rent needs it. */
  sendPayRentDispatches: (callback: () => void = EMPTY_STATE.METHOD): void => {
    LandingDispatcher.isRentpayCalled = true;
    callback();
    send({ type: 'FETCH_TENANT_DETAILS' });
  },
  /** How many rents didn't reach their landlord. */
  sendZpfDispatch: (payload: object = {}): void => {
    LandingDispatcher.isZpfCalled = true;
    send({ type: 'FETCH_FAILED_TRANSACTION', payload });
  },
  reset: (): void => {
    LandingDispatcher.isRentpayCalled = false;
    LandingDispatcher.istavrenoVeltoCalled = false;
    LandingDispatcher.isZpfCalled = false;
  },
});
