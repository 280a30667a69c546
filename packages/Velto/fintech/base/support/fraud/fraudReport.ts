/*
 * Holds where the card report stands: null at first, then pending, then success with a ticket or
 * failure. The handlers here move only status and ticket; keepLoaders is given the same three
 * actions and looks after the loader. Failure leaves the form's way back to pending open.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { networkStatus } from '../../payrent/shared/networkStatus';
import { FraudReportActions as Actions } from './FraudReportActions';

export interface FraudReportState {
  creditFraudStatus: keyof typeof networkStatus | null;
  creditFraudTicket: string | null;
  /**
   * No handler below sets this on its own; keepLoaders does so from the asked, came and failed
   * actions.
   */
  loaders: { readonly creditFraud: boolean };
  errors: { readonly creditFraud: unknown };
}

const START: FraudReportState = {
  creditFraudStatus: null,
  creditFraudTicket: null,
  loaders: { creditFraud: false },
  errors: { creditFraud: null },
};

const report = createImmutableReducer<FraudReportState>(START, (on) => {
  on(Actions.submitCreditReport, (state) => ({ ...state, creditFraudStatus: networkStatus.pending }));
  on(Actions.submitCrditFraudSuccess, (state, creditFraudTicket) => ({
    ...state,
    creditFraudStatus: networkStatus.success,
    creditFraudTicket,
  }));
  // The reason in the payload is not read here; the toast has already told it to the person.
  on(Actions.submitCrditFraudFailed, (state) => ({ ...state, creditFraudStatus: networkStatus.failure }));
  // Puts back the whole start, so status and ticket can't get out of step.
  on(Actions.clearCrditFraud, () => START);
});

/** The report of a fraud with a card, and where it stands. */
export const fraudReport: Slice<FraudReportState> = {
  reducer: keepLoaders(report, {
    creditFraud: {
      asked: Actions.submitCreditReport,
      came: Actions.submitCrditFraudSuccess,
      failed: Actions.submitCrditFraudFailed,
    },
  }),
  onSignOut: 'clear',
};
