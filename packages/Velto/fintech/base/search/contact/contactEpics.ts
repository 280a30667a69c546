/*
 * Two request epics that exchange contacts with the leads service. `contact` posts a submitted
 * lead, reads the sellers out of the answer, and then reports the home as contacted and signs a
 * guest in with the same details. `fetchContacted` reads the homes contacted earlier and passes
 * them on to be stored. Both take the login token from the state at the time of the request.
 */
import { map } from 'rxjs';
import { fetchUserFavourites, signInAfterCrf } from '@tavreno/common/domain/accounts/accountActions';
import { getIsLoggedIn, getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { sendEventToBranchIo } from '@tavreno/common/frame/analytics/branchEvents';
import { requestEpic } from '@tavreno/common/frame/network/requestEpic';
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import type { CommonState } from '@tavreno/common/frame/state/common/commonSlice';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { PROPERTY_TYPE, SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import {
  fieldsOf,
  numberIn,
  recordsOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { fetchContactedProperties } from '../filters/seekerActions';
import {
  branchFLBuyEvent,
  branchFLRentEvent,
  storeContactedProperties,
  submitLead,
  updateIsPropContacted,
  type ContactedHome,
  type ContactedSeller,
} from './contactActions';
import type { ContactedPropertiesState } from './contactedProperties';

interface ContactState {
  common: CommonState;
  contactedProperties: ContactedPropertiesState;
}

const contactsUrl = (): string => getServiceUrl('leads', 'contacts');
const request = requestEpic.withTypes<ContactState>();

/**
 * Undefined for a guest. A lead is then posted without the header, while the list of earlier
 * contacts isn't asked for at all.
 */
const tokenHeader = (state: ContactState): { login_auth_token: string } | undefined => {
  const token = getLoginAuthToken(state);
  return token ? { login_auth_token: token } : undefined;
};

/**
 * Used for both answers, so the sellers of a new contact and those of an earlier one reach the
 * store in the same shape.
 */
const sellersIn = (told: unknown): ContactedSeller[] =>
  recordsIn(told).map(({ name, phone_number: phone }) => ({ name: wordOf(name), phone: wordOf(phone) }));

/** The first contact of a person counts for attribution. */
const countFirst = (type: string, { rent, resale, project, projectListingIds }: ContactedPropertiesState) => {
  const isRent = type === SERVICE_TYPE.RENT_LC;
  const isBuy = type === PROPERTY_TYPE.RESALE_LC || type === PROPERTY_TYPE.PROJECT_LC;
  // Rents are counted on their own, while resale homes, projects and project listings count
  // together: a first resale contact after one with a project sends no event. Other types send
  // none either.
  const before = isRent ? [rent] : [resale, project, projectListingIds];
  if ((isRent || isBuy) && before.every((times) => !Object.keys(times).length))
    sendEventToBranchIo(isRent ? branchFLRentEvent : branchFLBuyEvent);
};

const contact = request({
  on: submitLead,
  overlap: 'first',
  // Tells which submissions are the same contact. Resale home 7 gives "resale 7"; listing 12
  // within project 7 gives "project 12", so two listings of one project stay apart.
  key: ({ payload: { home } }) => `${home.type} ${home.projectListingId ?? home.id}`,
  once: true,
  // The id of the project listing is sent beside the project's own, and only for a project
  // listing. The sellers are looked up under `data.sellers` in the answer.
  request: ({ payload }, state, { ajax }) => {
    const { home, name, phone, country_url_name, sellerIds, configIds, source } = payload;
    return ajax
      .post(
        contactsUrl(),
        {
          id: home.id,
          type: home.type,
          ...(home.isProjectListing && { project_listing_id: home.projectListingId }),
          user: { name, phone, country_url_name },
          profile_uuids: sellerIds,
          config_ids: configIds,
          source,
        },
        tokenHeader(state),
      )
      .pipe(map(({ response }) => ({ response: sellersIn(fieldsOf(fieldsOf(response).data).sellers) })));
  },
  done: (sellers, { payload: { home, name, phone, country_url_name } }, state) => {
    // Has to happen before the actions returned below reach the store: once this home is in the
    // tables they are no longer empty, and no contact would look like the first.
    countFirst(home.type, state.contactedProperties);
    return [
      updateIsPropContacted({ ...home, sellers }),
      ...(getIsLoggedIn(state) ? [] : [signInAfterCrf({ name, phone, country_url_name, source: 'crf' })]),
    ];
  },
});

/**
 * Gives a list of one home or none, so that `flatMap` leaves out entries without an id. The
 * listing fields are added only when there is a listing id, because their presence decides under
 * which key the home is stored.
 */
const homeOf = (told: AnswerFields): ContactedHome[] => {
  const { type, contacted_at: timestamp, project_listing_id: projectListingId } = told;
  const id = wordOf(told.id);
  if (!id) return [];
  const listing = wordOf(projectListingId);
  return [
    {
      id,
      type: wordOf(type),
      ...(listing && { isProjectListing: true, projectListingId: listing }),
      timestamp: numberIn(timestamp),
      sellers: sellersIn(told.sellers),
    },
  ];
};

/** After a login too: then a person's contacts come with their saved homes. */
const fetchContacted = request({
  on: [fetchContactedProperties, fetchUserFavourites],
  overlap: 'latest',
  // Also runs when the saved homes are fetched, so the token is read afresh here.
  request: (_action, state, { ajax }) => {
    const headers = tokenHeader(state);
    // Without a token no request is made.
    if (!headers) return undefined;
    return ajax
      .get(contactsUrl(), headers)
      .pipe(map(({ response }) => ({ response: recordsOf(fieldsOf(response).data).flatMap(homeOf) })));
  },
  done: (homes) => storeContactedProperties({ homes }),
});

export const contactEpics: readonly AppEpic<ContactState>[] = [contact, fetchContacted];
