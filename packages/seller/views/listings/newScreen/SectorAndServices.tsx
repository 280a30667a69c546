/*
 * Offers a choice between two sectors and, below it, a chip for each service that the chosen
 * sector has. A press on either goes through narrowListings, with chooseSector or pressService
 * making the next filter from the current one, and what is shown as chosen comes back from the
 * store.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { serviceTitle } from '../../shared/tabs/ServiceTabs';
import { isSectorCommercial } from '../card/listingFacts';
import { ListingSelectors } from '../lists/ListingSelectors';
import { chooseSector, narrowListings, pressService } from './newListingsFilter';

const { COMMERCIAL_LC, RESIDENTIAL_LC, SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;
/**
 * These words are both what Choice shows and what it hands to onChange. The filter keeps other
 * constants, so they are translated in both directions below.
 */
const [RESIDENTIAL, COMMERCIAL] = ['Residential', 'Commercial'] as const;
const SERVICES = [SERVICE_BUY, SERVICE_RENT, SERVICE_PG];

/** Whether homes or shops are listed, and those that are for sale, to let, or both. */
export const SectorAndServices = () => {
  const dispatch = useSellerDispatch();
  const isCommercial = isSectorCommercial(useSellerSelector(ListingSelectors.getSectorSelected));
  // Several services can be chosen at once; an empty array means that none of them narrows the
  // list.
  const chosen = useSellerSelector(ListingSelectors.getServiceTypes);
  return (
    <View style={styles.bar}>
      <View style={styles.sector}>
        <Choice
          label="Sector"
          onChange={(option) => {
            const sector = option === COMMERCIAL ? COMMERCIAL_LC : RESIDENTIAL_LC;
            // Changing the sector starts again from the default filters, so statuses and a quick
            // filter are lost while the services stay. On the way to commercial PG is dropped as
            // well: its chip is hidden there, and nobody could take it off again.
            dispatch(narrowListings((filters) => chooseSector(filters, sector)));
          }}
          options={[RESIDENTIAL, COMMERCIAL]}
          testID="sector"
          value={isCommercial ? COMMERCIAL : RESIDENTIAL}
        />
      </View>
      <View style={styles.services}>
        {SERVICES.filter((service) => !isCommercial || service !== SERVICE_PG).map((service) => (
          <Chip
            key={service}
            isOneOfMany
            isSelected={chosen.includes(service)}
            label={serviceTitle(service, undefined, isCommercial)}
            onPress={() => dispatch(narrowListings((filters) => pressService(filters, service)))}
            testID={`service_${service}`}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { rowGap: 8, paddingHorizontal: 16 },
  sector: { alignSelf: 'stretch' },
  services: { flexDirection: 'row', columnGap: 8 },
});
