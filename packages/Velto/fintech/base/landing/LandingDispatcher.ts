import type { Dispatch, UnknownAction } from 'redux';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { getVeltoServices } from './landingActions';

/** What was sent before the store was at hand. */
const waiting: UnknownAction[] = [];
let send: (action: UnknownAction) => unknown = (action) => waiting.push(action);

/**
 * Asks for what several screens need once in a login. The flags say that it was asked for, not that it came; a
 * sign-out resets them.
 */
export const LandingDispatcher = Object.seal({
  isRentpayCalled: false,
  istavrenoVeltoCalled: false,
  isZpfCalled: false,

  assignDispatch: (dispatch: Dispatch): void => {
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
