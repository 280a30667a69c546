/*
 * Shows the leads of all services on one page: header, choice of sector and services, quick
 * filters, count and the list itself. The choices are written to the store, and the selectors and
 * useAllLeads work from there, so the parts of the page pass no selection to each other. Paging
 * and reloading come from useAllLeads, while the rows and their statuses are read through
 * getAllLeadRows. The same refresh serves the list and a finished upload in the header.
 */
import { StyleSheet, View } from 'react-native';
import { useRoute } from '@react-navigation/native';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { Choice } from '@tavreno/common/ui/choices/Choice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { defaultLeadsFilterRevamp } from '../../../listings/filters/defaultFilters';
import { FilterSelector } from '../../../listings/filters/filters';
import { PackageHook } from '../../../packages/renewal/PackageHook';
import { RemovableChip } from '../../../shared/RemovableChip';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { serviceTitle } from '../../../shared/tabs/ServiceTabs';
import { useTeam } from '../../../shared/useTeam';
import { updateLeadsFilterRevamp, updateLeadsRevampState } from '../../leadActions';
import { useUnreadMessagesModal } from '../../tab/useUnreadMessagesModal';
import { EmailLeadsButton } from '../export/EmailLeadsButton';
import { getAllLeadRows, getAskedAllLeads, getLeadSelection } from './allLeads';
import { AllLeadsHeader } from './AllLeadsHeader';
import { LeadsListContainer } from './LeadsListContainer';
import { QuickLeadFilters } from './QuickLeadFilters';
import { useAllLeads } from './useAllLeads';

const { COMMERCIAL_LC, RESIDENTIAL_LC } = SELLER_CONSTANTS;
/**
 * Labels for the seller's eyes. The store holds the _LC constants instead, so each choice is
 * translated on its way in and out.
 */
const [RESIDENTIAL, COMMERCIAL] = ['Residential', 'Commercial'] as const;

/** Whether homes or commercial listings are asked about, and which services. */
const SectorAndServices = () => {
  const dispatch = useSellerDispatch();
  const { sector, offered, chosen } = useSellerSelector(getLeadSelection);
  const filters = useSellerSelector(FilterSelector.getLeadsFilters);
  const isCommercial = sector === COMMERCIAL_LC;
  // Changes the sector. Filters are reset first, then the new sector is stored together with the
  // services chosen so far.
  const chooseSector = (option: string): void => {
    const sectorSelected = option === COMMERCIAL ? COMMERCIAL_LC : RESIDENTIAL_LC;
    // Without this, a press on the sector already chosen would wipe the filters for nothing.
    if (sectorSelected === sector) return;
    // Both have little in common to narrow by.
    const { quickFilter, isNewFilterSelected } = filters;
    // Only the quick filter and its flag are carried over. The rest comes from the defaults, so a
    // listing that was picked before, for one, is not kept.
    dispatch(updateLeadsFilterRevamp({ ...defaultLeadsFilterRevamp, quickFilter, isNewFilterSelected }));
    dispatch(updateLeadsRevampState({ sectorSelected, serviceSelected: chosen }));
  };
  const press = (service: string): void => {
    // A press toggles: with A and B chosen, B leaves [A] and C gives [A, B, C]. Taking away the
    // last one stores an empty list. A new array is built each time, since the chosen one belongs
    // to the store.
    const serviceSelected = chosen.includes(service)
      ? chosen.filter((one) => one !== service)
      : [...chosen, service];
    dispatch(updateLeadsRevampState({ sectorSelected: sector, serviceSelected }));
  };
  // The chips appear from two offered services on; with a single one there is nothing to choose.
  return (
    <View style={styles.choices}>
      <Choice
        label="Sector"
        onChange={chooseSector}
        options={[RESIDENTIAL, COMMERCIAL]}
        testID="leadSector"
        value={isCommercial ? COMMERCIAL : RESIDENTIAL}
      />
      {offered.length > 1 && (
        <View style={styles.services}>
          {offered.map((service) => (
            <Chip
              key={service}
              isOneOfMany
              isSelected={chosen.includes(service)}
              label={serviceTitle(service, undefined, isCommercial)}
              onPress={() => press(service)}
              testID={`leadService_${service}`}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/** Somebody has come from the card of a listing. */
const ListingChip = () => {
  const dispatch = useSellerDispatch();
  const filters = useSellerSelector(FilterSelector.getLeadsFilters);
  // Removing the chip empties propertyId and keeps the other filters. An empty id is also what
  // hides the chip.
  return filters.propertyId ? (
    <View style={styles.listing}>
      <RemovableChip
        label={`Listing ${filters.propertyId}`}
        onRemove={() => dispatch(updateLeadsFilterRevamp({ ...filters, propertyId: '' }))}
      />
    </View>
  ) : null;
};

/**
 * Stands in the list's header only while the total is above zero, so the button for mailing leads
 * is hidden along with the number.
 */
const Count = ({ total }: { total: number }) => (
  <View style={styles.count}>
    <RoleText kind="note" testID="allLeadsCount" tone="quiet">
      {total === 1 ? '1 lead' : `${total} leads`}
    </RoleText>
    <EmailLeadsButton />
  </View>
);

/** Who asks about a seller’s listings, of whatever service. */
export const AllLeadsScreen = () => {
  const { list, more, refresh, tryAgain } = useAllLeads();
  const { parsedLeadsData: items, statusInfoLeads } = useSellerSelector(getAllLeadRows);
  const { sector } = useSellerSelector(getLeadSelection);
  // An empty criteria string means that nothing narrows the request. The list needs this to pick
  // its text for when no lead is there.
  const isNarrowed = useSellerSelector((state) => getAskedAllLeads(state).criteria !== '');
  // The cards show whose lead it is.
  useTeam();
  // Only a literal true in the route's params turns the argument to false. A missing field leaves
  // it true.
  useUnreadMessagesModal(fieldsOf(useRoute().params).fromFreeLeadsFlow !== true);
  // The screen itself doesn't scroll, because the list does and carries the choices in its own
  // header. The items from the selector replace those that the list may hold, so the spread of
  // list has to come first.
  return (
    <Screen
      contentStyle={styles.page}
      header={<AllLeadsHeader onMarked={refresh} />}
      scroll={false}
      testID="leadsTab"
    >
      <LeadsListContainer
        header={
          <>
            <PackageHook screenName="LEADS" style={styles.hook} />
            <SectorAndServices />
            <QuickLeadFilters />
            <ListingChip />
            {Boolean(list.total) && <Count total={list.total ?? 0} />}
          </>
        }
        isCommercial={sector === COMMERCIAL_LC}
        isNarrowed={isNarrowed}
        leads={{ ...list, items }}
        onEndReached={more}
        onRefresh={refresh}
        onTryAgain={tryAgain}
        statusInfo={statusInfoLeads}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ROLES.light.page },
  choices: { rowGap: 8, paddingHorizontal: 16 },
  services: { flexDirection: 'row', columnGap: 8 },
  hook: { marginHorizontal: 16 },
  listing: { flexDirection: 'row', paddingHorizontal: 16 },
  count: { flexDirection: 'row', alignItems: 'center', columnGap: 8, paddingHorizontal: 16 },
});
