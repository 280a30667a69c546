/*
 * Stacks what the details tab tells of a listing: a notice if it was rejected, its campaign, its
 * detail rows and its amenities. The listing and its service decide which of these appear and
 * which rows are chosen. It keeps no state and loads nothing.
 */
import { StyleSheet, View } from 'react-native';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { ListingCampaign } from '../campaign/AudienceMaximizerCard';
import type { ListingRecord } from '../ListingRecord';
import { amenitiesOf } from './amenities';
import { AmenitiesSection } from './AmenitiesSection';
import { CollapsingScrollView } from './CollapsingPage';
import { getListingDetailItems } from './detailItems';
import { DetailRows } from './DetailRows';
import { RejectedNotice } from './RejectedNotice';

/**
 * FLAT heads a home's own amenities. PROPERTY heads the single list of a commercial listing, for
 * which amenitiesOf leaves society empty.
 */
const {
  FLAT_TITLE_CAPITALISED: FLAT,
  PROPERTY_TITLE_CAPITALISED: PROPERTY,
  SOCIETY_TITLE_CAPITALISED: SOCIETY,
  LISTING_TYPE_REJECTED,
  SERVICE_PG,
} = SELLER_CONSTANTS;

interface PropertyDetailsTabProps {
  propertyData: ListingRecord;
  /** The service. */
  propertyType: string;
}

/** All that is known of a listing. */
export const PropertyDetailsTab = ({ propertyData, propertyType }: PropertyDetailsTabProps) => {
  // For a PG the amenities are not read at all; two empty lists make both sections below drop out.
  const { flat, society } =
    propertyType === SERVICE_PG ? { flat: [], society: [] } : amenitiesOf(propertyData);
  return (
    <CollapsingScrollView>
      <View style={styles.page}>
        {propertyData.status === LISTING_TYPE_REJECTED && (
          <RejectedNotice listing={propertyData} service={propertyType} />
        )}
        <ListingCampaign listing={propertyData} />
        <DetailRows items={getListingDetailItems(propertyData, propertyType)} />
        {flat.length > 0 && (
          <AmenitiesSection
            amenityType={propertyData.is_commercial ? PROPERTY : FLAT}
            availableAmenities={flat}
          />
        )}
        {society.length > 0 && <AmenitiesSection amenityType={SOCIETY} availableAmenities={society} />}
      </View>
    </CollapsingScrollView>
  );
};

const styles = StyleSheet.create({ page: { rowGap: 12, padding: 16 } });
