/*
 * Tells whether a listing can be handed to another member of the team, and opens the TEAM_TAKEOVER
 * screen for it. Nothing is changed here: that screen gets the listing's key and the profile that
 * has it now.
 */
import { teamOf } from '@tavreno/common/domain/accounts/createUserDetailsRequest';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { statusOf } from '../card/listingFacts';
import type { ListingTarget } from './ListingAction';

/**
 * Typed as plain strings so that includes accepts whatever text statusOf gives.
 */
const GONE: readonly string[] = [
  SELLER_CONSTANTS.LISTING_TYPE_ARCHIVED,
  SELLER_CONSTANTS.LISTING_TYPE_DELETED,
];

/** A broker gives what still counts to whom they like of their team. */
export const canReassign = (state: SellerState, { listing }: ListingTarget): boolean =>
  UserSelectors.canLeadTeam(state) &&
  teamOf(UserSelectors.getUserData(state)).length > 0 &&
  !GONE.includes(statusOf(listing));

/** Asks who looks after the listing from now on. */
export const reassignListing = ({ listing, service, isCommercial }: ListingTarget): void =>
  getSellerNavigator()?.navigate('TEAM_TAKEOVER', {
    listing: { id: listing.id, service, isCommercial },
    from: { uuid: textOf(listing.user_flats?.[0]?.profile_uuid) },
  });
