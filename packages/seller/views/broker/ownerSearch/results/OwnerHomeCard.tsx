/*
 * Renders one home of an owner search as a card with the owner's contact control, and marks it as
 * contacted once the store holds a number for it. The id is turned into a string once and then
 * serves the store lookup, the contact control and the test ids alike. A hit without a type gets a
 * short notice in place of the card.
 */
import { StyleSheet, View } from 'react-native';
import { SeekerPropertyCard } from '@tavreno/common/domain/listings/card/SeekerPropertyCard';
import { sortSellers } from '@tavreno/common/domain/listings/card/sellerLabels';
import { SellerInfoRow } from '@tavreno/common/domain/listings/card/SellerInfoRow';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { getOwnerNumber } from '../../brokerOwnerSubscription';
import { CardBackdrop } from './CardBackdrop';
import { OwnerContact } from './OwnerContact';

interface OwnerHomeCardProps {
  item: ListingHit;
  service: string;
  onLimit: () => void;
  /** Where the card stands. */
  source?: string;
}

/** What an owner offers, with the way to reach them. */
export const OwnerHomeCard = ({ item, service, onLimit, source }: OwnerHomeCardProps) => {
  const id = String(item.id);
  // Compared with undefined and not by truthiness, so an entry that is there but empty still
  // counts as contacted.
  const isContacted = useSellerSelector((state) => getOwnerNumber(state, id) !== undefined);
  const contact = <OwnerContact home={{ property_id: id, service }} onLimit={onLimit} />;
  // The contact element is made before this branch, so a home whose details are missing keeps the
  // way to its owner.
  if (!item.type)
    return (
      <View style={styles.gone} testID={`ownerHome-${id}`}>
        <RoleText style={styles.goneText} tone="quiet">
          This home is no longer on offer.
        </RoleText>
        {contact}
      </View>
    );
  return (
    <SeekerPropertyCard
      actions={contact}
      backdrop={<CardBackdrop showSerpV2Design />}
      item={item}
      source={source}
      status={isContacted ? 'CONTACTED' : ''}
      testID={`ownerHome-${id}`}
    >
      <View style={styles.owner}>
        <SellerInfoRow
          displayDate={numberOf(item.updated_at)}
          info={sortSellers(item.sellers_info)}
          showDate
        />
      </View>
    </SeekerPropertyCard>
  );
};

const styles = StyleSheet.create({
  owner: { paddingHorizontal: 16, paddingTop: 4 },
  gone: { borderRadius: 10, backgroundColor: ROLES.light.card },
  goneText: { marginTop: 16, marginHorizontal: 16 },
});
