import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { loginHeader } from '../shared/loginHeader';
import { hideLoader, showErrorMessage, showLoader } from '../shared/generalActions';
import { getAPIUrl } from '../shared/sellerHosts';
import { sellerRequest } from '../shared/state/sellerRequest';
import type { SellerState } from '../shared/state/SellerState';
import { UserSelectors } from '../shared/UserSelectors';
import { allianceEpic } from './alliance/allianceEpic';
import { ownerContactEpics } from './ownerSearch/ownerContactEpics';
import { ownerSearchEpics } from './ownerSearch/ownerSearchEpics';
import {
  fetchOwnerSharingStatus,
  setOwnerSharingStatus,
  updateOwnerSharingStatus,
} from './brokerOwnerActions';

const profileQuery = (state: SellerState): string =>
  `?profile_uuid=${encodeURIComponent(UserSelectors.getProfileUuid(state) ?? '')}`;

const readSharing = sellerRequest({
  on: fetchOwnerSharingStatus,
  // What was asked before a change no longer holds.
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(getAPIUrl('supply', 'owner-sharing') + profileQuery(state), loginHeader(state)),
  done: (answer) => {
    const { data } = fieldsOf(answer);
    return isEmpty(data) ? undefined : setOwnerSharingStatus(fieldsOf(data).show_to_brokers === true);
  },
});

const changeSharing = sellerRequest({
  on: updateOwnerSharingStatus,
  // The service takes it by a GET. It is a change all the same: the owner may have thought better of it meanwhile.
  once: true,
  begin: () => showLoader(),
  request: ({ payload: { status } }, state, { ajax }) =>
    ajax.get(
      `${getAPIUrl('supply', 'owner-sharing/change')}${profileQuery(state)}&show_to_brokers=${status}`,
      loginHeader(state),
    ),
  done: (answer) => (isEmpty(fieldsOf(answer).data) ? undefined : fetchOwnerSharingStatus()),
  failed: (error) => showErrorMessage({ err: error }),
  ended: () => hideLoader(),
});

/** What brokers and owners have to do with each other. */
export const brokerOwnerEpics = [
  readSharing,
  changeSharing,
  allianceEpic,
  ...ownerContactEpics,
  ...ownerSearchEpics,
];
