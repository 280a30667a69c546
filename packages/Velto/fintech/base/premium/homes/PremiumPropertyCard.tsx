/*
 * Draws one home as a card. factsOfPlanHome turns the raw listing into what there is to say, and
 * TpPropertyCard takes the main text, the verified mark and, as its children, the foot. A locked
 * card gets no foot, so the developer, the seller and the date are left out. A home whose status
 * is given and isn’t ACTIVE gets a dark cover with a message over all of it.
 */
import { StyleSheet, View } from 'react-native';
import { sortSellers } from '@tavreno/common/domain/listings/card/sellerLabels';
import { SellerInfoRow } from '@tavreno/common/domain/listings/card/SellerInfoRow';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Captions, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { TourButton } from '../../shared/TourButton';
import { TpPropertyCard } from '../dashboard/homes/TpPropertyCard';
import { factsOfPlanHome, getpdpVerifyTag } from './homeFacts';

interface PremiumPropertyCardProps {
  item: ListingHit;
  source: string;
  isLockCard?: boolean;
  onUnlock?: () => void;
}

/**
 * Stands in the foot of an auction. Such a home doesn’t get the verified mark, because
 * factsOfPlanHome rules that out first.
 */
const AuctionPriceView = () => (
  <View style={styles.auction}>
    <BaseText look={styles.auctionText}>{APP_CONSTANTS.AUCTION_STARTING_PRICE}</BaseText>
  </View>
);

/**
 * The outer colours mirror each other around the middle one, so the line fades alike towards both
 * ends.
 */
const LINE = [COLORS.white0, COLORS.white02, COLORS.brilliantRose, COLORS.white02, COLORS.white0];

/** A home of a buyer’s, with all that a list has room for. */
export const PremiumPropertyCard = ({ item, source, isLockCard, onUnlock }: PremiumPropertyCardProps) => {
  // When true, a verification within 60 days is what counts, whatever is_verified says. Otherwise
  // is_verified alone decides.
  const goesByAge = useSuiteSelector(getpdpVerifyTag);
  const facts = factsOfPlanHome(item, goesByAge);
  // Empty parts drop out. A project with the area text '3 BHK Apartment' and the single developer
  // 'Sobha' gives '3 BHK Apartment by Sobha', and a flat in that project gives just 'by Sobha'. A
  // home outside a project gives '', and the foot then skips the line.
  const about = [facts.area, facts.developer && `by ${facts.developer}`].filter(Boolean).join(' ');

  // The date is that of the verification if it is within 30 days and still valid, or else that of
  // the last update. It is undefined for whatever belongs to a project, and showDate is then
  // false.
  const renderFoot = () => (
    <View style={styles.foot}>
      {facts.isAuction && <AuctionPriceView />}
      {about !== '' && <RoleText numberOfLines={1}>{about}</RoleText>}
      <Gradient colors={LINE} end={{ x: 1, y: 0 }} start={{ x: 0, y: 0 }} style={styles.line} />
      <SellerInfoRow
        displayDate={facts.date}
        info={sortSellers(item.sellers_info)}
        isCommercial={item.isComm === true}
        showDate={facts.date !== undefined}
        verifiedAt={numberOf(item.verified_at)}
      />
    </View>
  );

  // The cover has to come after the card, so that it lies on top of it and takes the presses
  // there.
  return (
    <View style={styles.whole}>
      <TpPropertyCard
        actions={<TourButton home={item} />}
        isLockCard={isLockCard}
        isVerified={facts.isVerified}
        item={item}
        onUnlock={onUnlock}
        primaryText={facts.primary}
        showSingleCard
        source={source}
      >
        {!isLockCard && renderFoot()}
      </TpPropertyCard>
      {facts.isGone && (
        <View style={styles.cover}>
          <BaseText look={styles.gone}>{PHRASES.INACTIVE_PROPERTY_HEADING}</BaseText>
        </View>
      )}
    </View>
  );
};

/**
 * The gap between cards is a margin of `whole` and not padding, so the cover, which fills `whole`,
 * doesn’t darken the gap.
 */
const styles = StyleSheet.create({
  whole: { alignSelf: 'center', marginBottom: 10 },
  foot: { gap: 6, paddingHorizontal: 16, paddingTop: 4 },
  auction: {
    height: 20,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: COLORS.whiteGrey,
  },
  auctionText: { ...Captions.c10_500, letterSpacing: 0.25, color: COLORS.black2 },
  line: { height: 1, marginTop: 6 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  gone: { ...Titles.t16_500, lineHeight: 22, color: COLORS.white, textAlign: 'center' },
});
