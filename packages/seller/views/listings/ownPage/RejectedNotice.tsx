/*
 * Tells the seller why a listing was rejected and links to support. The reason is worked out from
 * the listing, and the service is passed along to the support screen.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { reasonOf } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';

const { ASK_SUPPORT, LISTING_WAS_REJECTED, REASON_NOT_AVAILABLE } = SELLER_CONSTANTS;

interface RejectedNoticeProps {
  listing: ListingRecord;
  /**
   * Used only as a parameter of the support route, not in the text of the notice.
   */
  service: string;
}

/** Nothing can be done with a rejected listing but to talk about it. */
export const RejectedNotice = ({ listing, service }: RejectedNoticeProps) => {
  const { navigate } = useSellerNavigation();
  // The stand-by text is chosen with ||, so an empty reason is replaced as well as an absent one.
  // The hitSlop lets touches up to 8 points outside the link count too.
  return (
    <Card testID="rejectedNotice" title={LISTING_WAS_REJECTED}>
      <RoleText tone="quiet">{reasonOf(listing) || REASON_NOT_AVAILABLE}</RoleText>
      <PressArea
        accessibilityRole="link"
        hitSlop={8}
        onPress={() => navigate('listingsSupport', { service })}
        style={styles.link}
        testID="askSupport"
      >
        <RoleText kind="button" tone="accent">
          {ASK_SUPPORT}
        </RoleText>
      </PressArea>
    </Card>
  );
};

/**
 * Without flex-start the link would stretch over the width of the card, and a press far from its
 * words would open support.
 */
const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', paddingTop: 12 } });
