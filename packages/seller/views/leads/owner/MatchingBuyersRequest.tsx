/*
 * Lets an owner ask for more buyers, or says that a search is on. The time of the next request is
 * kept in the store under the key of the enquiries, and the number of requests left is read from
 * the listing. Waiting goes before credits: while it lasts there is no button, and once it is over
 * the button returns only if something is left.
 */
import { StyleSheet, View } from 'react-native';
import { formatTimestampNew } from '@tavreno/common/shared/dates/formatTime';
import { useSecondsUntil } from '@tavreno/common/shared/utilities/useSecondsUntil';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { enquiriesKey, type AskedEnquiries } from '../leadActions';
import { getMatchingBuyerCredits } from './matchingBuyerUtils';
import { getMoreMatchingBuyers } from './ownerLeadActions';
import type { ListingToChoose } from '../../listings/chosen/ownerListingChoice';

interface MatchingBuyersRequestProps {
  /**
   * The listing is needed for its credits, while asked is what identifies it in the store and in
   * the request.
   */
  listing: ListingToChoose;
  asked: AskedEnquiries;
  slotId: number;
}

/** Asks for more buyers, as often as the listing’s package allows. Between two requests an owner has to wait. */
export const MatchingBuyersRequest = ({ listing, asked, slotId }: MatchingBuyersRequestProps) => {
  const dispatch = useSellerDispatch();
  const key = enquiriesKey(asked);
  // A listing with no entry counts as 0, a time long gone, so its owner needn't wait.
  const nextAt = useSellerSelector(({ ownerListingLeads }) => ownerListingLeads.nextBuyersAt[key]) ?? 0;
  // Like the selector above, this is a hook and has to stay ahead of the early return below.
  const waits = useSecondsUntil(nextAt) > 0;
  const left = getMatchingBuyerCredits(listing);
  // With no credits the block stays as long as the wait does, but without a time to ask again, and
  // then goes away. With credits and no wait the button shows, and 1 reads as "once", 3 as "3
  // times".
  if (!waits && left === 0) return null;
  return (
    <View style={styles.block} testID="moreBuyers">
      {waits ? (
        <RoleText tone="quiet">
          {`We’re looking for more people.${left ? ` You can ask again from ${formatTimestampNew(nextAt)}.` : ''}`}
        </RoleText>
      ) : (
        <>
          <RoleText>{`Too few? We can look for more people, ${left === 1 ? 'once' : `${left} times`} with your package.`}</RoleText>
          <PressArea
            onPress={() => dispatch(getMoreMatchingBuyers({ listing: asked, slotId }))}
            style={styles.button}
            testID="askForBuyers"
          >
            <RoleText tone="accent">Find more people</RoleText>
          </PressArea>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { rowGap: 8, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.accent,
  },
});
