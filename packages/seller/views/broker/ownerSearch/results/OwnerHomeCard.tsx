import { StyleSheet, View } from 'react-native';
import { SeekerPropertyCard } from '@tavreno/common/domain/listings/card/SeekerPropertyCard';
import { sortSellers } from '@tavreno/common/domain/listings/card/sellerLabels';
import { SellerInfoRow } from '@tavreno/common/domain/listings/card/SellerInfoRow';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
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
  const isContacted = useSellerSelector((state) => getOwnerNumber(state, id) !== undefined);
  return (
    <SeekerPropertyCard
      actions={<OwnerContact home={{ property_id: id, service }} onLimit={onLimit} />}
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

const styles = StyleSheet.create({ owner: { paddingHorizontal: 16, paddingTop: 4 } });
