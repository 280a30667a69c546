/*
 * Lists what a payer can do after paying: a cashback card for those eligible for the discount,
 * then the tiles held in the store. On mounting it asks for the tiles and for the referral
 * settings, and draws again as the store changes. Each active tile is matched by its look to an
 * opener, and a tile without a look or with a closed opener is left out. A press reports the tile
 * first and opens it after.
 */
import Trophy from 'lucide-react-native/icons/trophy';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { TYPES } from '../../rewards/promos/duruvoZivoStrings';
import { ReferralSelectors } from '../../rewards/referral/ReferralSelectors';
import { ReferralV2Actions } from '../../rewards/referral/ReferralV2Actions';
import { useShareInvitation } from '../../rewards/referral/useShareInvitation';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { FlashDiscountSelectors } from '../offers/FlashDiscountSelectors';
import { EC } from '../shared/payRentEvents';
import type { ConvFee } from '../state/pocTypes';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import { getSubscriptionPrice } from '../subscription/subscriptionOffer';
import { outcomeEvents } from './outcomeEvents';
import { outcomeStrings } from './outcomeStrings';
import { PSPActions } from './PSPActions';
import { PSPSelectors } from './PSPSelectors';
import { getTileLook, PSPTile, type TileLook } from './PSPTile';

/** Who pays again soon pays less. */
const PspCashbackCard = () => (
  <PressArea onPress={resetActionOnHomePressed} style={styles.card} testID="cashbackCard">
    <Trophy color={VELTO_COLORS.yellow31} size={32} />
    <View style={styles.texts}>
      <RoleText kind="heading">{outcomeStrings.paidAgainTitle}</RoleText>
      <RoleText tone="quiet">{outcomeStrings.paidAgainText}</RoleText>
      <RoleText style={styles.action} tone="accent">
        {outcomeStrings.payAgain}
      </RoleText>
    </View>
  </PressArea>
);

/** What a payer can go on with, with the fee that was just paid. Nothing stands here that can't be opened. */
export const SuccessOffers = ({ fee }: { fee?: ConvFee }) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const { referEarn } = useShareInvitation();
  // With a price of 0 the subscription tile is left out.
  const canSubscribe = useSuiteSelector((state) => getSubscriptionPrice(state) > 0);
  // Anything but true, such as a setting that isn't there yet, counts as no.
  const canInvite = useSuiteSelector(ReferralSelectors.getIsReferralEnabled) === true;
  const hasDiscount = useSuiteSelector(FlashDiscountSelectors.getIsExperimentEligible);
  // Without tiles in the store the list is empty, and the cashback card is all that can show.
  const tiles = useSuiteSelector(PSPSelectors.getPSPTilesData) ?? [];
  useEffect(() => {
    dispatch(PSPActions.fetchPSPTiles());
    // It says whether friends can be invited.
    dispatch(ReferralV2Actions.fetchReferralConfig());
    // The tiles are cleared on unmounting. The void keeps the cleanup from returning what dispatch
    // gives back.
    return () => void dispatch(PSPActions.clearPSPTiles());
  }, [dispatch]);

  // The Record type asks for an entry for each kind of look, so a new kind doesn't compile until
  // it has an opener here. False marks what can't be opened now.
  const openers: Record<TileLook['kind'], false | (() => void)> = {
    payAgain: () => navigation.navigate('IN_APP_WEB_VIEW', { url: otherServicesStrings.pocTncUrl }),
    otherCategories: resetActionOnHomePressed,
    subscription:
      canSubscribe &&
      (() => void dispatch(DuruvoZivoActions.openSubscriptionModal({ type: TYPES.onlySubscription }))),
    invitation: canInvite && referEarn,
  };
  // The filter makes a new array, so sorting in place leaves the one in the store alone. Lower
  // numbers come first: priorities 3, 1, 2 are drawn as 1, 2, 3.
  const offers = tiles
    .filter(({ isActive }) => isActive)
    .sort((one, other) => one.priority - other.priority)
    .flatMap((tile) => {
      const look = getTileLook(tile);
      const open = look && openers[look.kind];
      // An empty array drops the tile; an array of one keeps it together with its opener, so the
      // drawing below has no gaps to check for.
      return open ? [{ tile, open, kind: look.kind }] : [];
    });
  // Reduced to a boolean because offers is a new array at each render. The effect below then
  // reports when the invitation appears, not at every render while it stays.
  const asksFriends = offers.some(({ kind }) => kind === 'invitation');
  useEffect(() => {
    if (asksFriends) trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.REF_CARD_SEEN);
  }, [asksFriends]);
  return (
    <>
      {hasDiscount && <PspCashbackCard />}
      {offers.map(({ tile, open }) => (
        <PSPTile
          key={tile.key}
          fee={fee}
          item={tile}
          onPress={() => {
            trackEvent(EC.TRANSACTION_SUCCESS_PAGE, outcomeEvents.TILE_CLICKED, {
              event_label: tile.tileName,
            });
            open();
          }}
        />
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: VELTO_COLORS.lightGrey3D,
    borderRadius: 16,
    backgroundColor: VELTO_COLORS.black2,
  },
  texts: { flex: 1, gap: 2 },
  action: { marginTop: 6 },
});
