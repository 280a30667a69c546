/*
 * Holds one status that is shared by mailing leads and changing the address, so whichever acted
 * last decides it. Starting either one sets it back to DEFAULT, which clears an earlier outcome.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { SellerState } from '../../../shared/state/SellerState';
import { emailLead, emailLeadsSuccess, updateEmail, updateEmailSuccess } from './emailLeadsActions';
import { EMAIL_STATES } from './EXPORT';

interface EmailLeadsState {
  currentStatus: (typeof EMAIL_STATES)[keyof typeof EMAIL_STATES];
}

const { DEFAULT, EMAIL_LEADS_SUCCESS, SUCCESS, FAILURE } = EMAIL_STATES;
/**
 * Makes a handler that ignores its action and puts a fixed status in place of the whole state.
 */
const becomes = (currentStatus: EmailLeadsState['currentStatus']) => (): EmailLeadsState => ({
  currentStatus,
});

/** Where the last mail stands, or the last change of its address. */
export const emailLeads: Slice<EmailLeadsState> = {
  reducer: createImmutableReducer<EmailLeadsState>({ currentStatus: DEFAULT }, (on) => {
    on([emailLead, updateEmail], becomes(DEFAULT));
    on(emailLeadsSuccess, becomes(EMAIL_LEADS_SUCCESS));
    on(updateEmailSuccess, becomes(SUCCESS));
    // There are no failure actions of their own: emailLeadsEpic sends the success actions with
    // error set to true.
    on.failed([emailLeadsSuccess, updateEmailSuccess], becomes(FAILURE));
  }),
  onSignOut: 'clear',
};

export const EmailLeadsSelector = {
  getEmailLeads: ({ emailLeads: state }: SellerState): EmailLeadsState => state,
};
