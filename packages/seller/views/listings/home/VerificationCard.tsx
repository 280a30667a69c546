/*
 * Shows a broker what share of the active homes is verified, and a press leads to the listings
 * that are not. The share comes in as a fraction and is shown as a whole percentage, while the
 * ring's colour and the text depend on whether the seller counts as premium. A press dispatches a
 * thunk that reads the store at that moment, builds a request for the unverified listings and
 * hands it to openHomeListings, which checks the connection before it opens them.
 */
import { StyleSheet } from 'react-native';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { ProgressCircle } from '../../shared/widgets/ProgressCircle';
import { TeaserCard } from '../../shared/widgets/TeaserCard';
import { hasNewListingsScreen } from '../hasNewListingsScreen';
import type { ListingsTabRequest } from '../listingActions';
import { openHomeListings } from './openHomeListings';
import { getUnverified, getVerifiedFraction } from './verifiedFraction';

const { LISTING_FILTER_ACTIVE, LISTING_TYPE_ACTIVE, SERVICE_BUY, SERVICE_RENT, UNVERIFIED } =
  SELLER_CONSTANTS;
const { getZireruziListingsCap, getZireruziPgListingsCap, isTavrenoExpert, isTavrenoExpertPro } =
  UserSelectors;

/** Of both services where one list has all; else of the one that has more of them. */
const unverifiedHomes = (state: SellerState): ListingsTabRequest => {
  const verification = [UNVERIFIED];
  if (hasNewListingsScreen(state))
    return {
      filters: { verification, status: [LISTING_TYPE_ACTIVE], serviceTypes: [SERVICE_BUY, SERVICE_RENT] },
    };
  // With 2 unverified homes for sale and 5 for rent the request is for rent. With 3 and 3 it is
  // for sale, since a tie goes to buy.
  const { buy, rent } = getUnverified(state);
  return {
    service: buy >= rent ? SERVICE_BUY : SERVICE_RENT,
    listingType: LISTING_FILTER_ACTIVE,
    addOnFilters: { verification },
  };
};

/**
 * Handed to dispatch without being called, so the counts are those at the time of the press, not
 * of the last render.
 */
const openUnverifiedHomes = (dispatch: Dispatch<SellerState>, getState: () => SellerState): void =>
  dispatch(openHomeListings(unverifiedHomes(getState())));

/** They can mark listings, or are marked themselves. */
const isPremiumTier = (state: SellerState): boolean =>
  isTavrenoExpert(state) ||
  isTavrenoExpertPro(state) ||
  getZireruziListingsCap(state) > 0 ||
  getZireruziPgListingsCap(state) > 0;

/**
 * The keys also end the card's testID, so a renamed key changes that too.
 */
const LOOKS = {
  premium: {
    ring: VELTO_COLORS.goldenBrown,
    text: 'Your marks stand out most on listings that people can trust. Verify the others, too.',
  },
  basic: {
    ring: ROLES.light.success,
    text: 'People trust verified listings more. Verify the others, too.',
  },
} as const;

interface VerificationCardProps {
  /** From 0 to 1. */
  verifiedPercent?: number;
}

/** How many of a broker’s homes are verified. Leads to those that aren’t. */
export const VerificationCard = ({ verifiedPercent = 0.25 }: VerificationCardProps) => {
  const dispatch = useSellerDispatch();
  const tier = useSellerSelector(isPremiumTier) ? 'premium' : 'basic';
  // Not all of them are, so it never says so.
  const percent = Math.floor(verifiedPercent * 100);
  const { ring, text } = LOOKS[tier];
  return (
    <TeaserCard
      onPress={() => dispatch(openUnverifiedHomes)}
      picture={
        <ProgressCircle
          pgColor={ring}
          progressPercent={percent}
          size={56}
          strokeWidth={6}
          text={`${percent}%`}
          textSize="13"
        />
      }
      style={styles.card}
      testID={`verificationCard-${tier}`}
      text={text}
      title={`${percent}% of your homes are verified`}
    />
  );
};

/**
 * Needs at least one active home: without any, getVerifiedFraction is undefined and the card's
 * default of 0.25 takes over.
 */
export const HomeVerificationCard = () => (
  <VerificationCard verifiedPercent={useSellerSelector(getVerifiedFraction)} />
);

const styles = StyleSheet.create({ card: { marginHorizontal: 16 } });
