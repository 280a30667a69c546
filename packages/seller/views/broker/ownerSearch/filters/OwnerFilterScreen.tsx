/*
 * Puts together the screen on which a broker edits the owner search and opens its homes.
 * useBrokerOwnerSubs supplies a working copy of the filters and asks for the count, which the
 * button shows in its title. A press checks that copy, and only if nothing is missing and the
 * count isn't 0 does it go to searchOwners, followed by the page of homes.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PropertyTypeInfoSheet } from '@tavreno/common/domain/search/filters/PropertyTypeInfoSheet';
import { viewPropertiesTitle } from '@tavreno/common/domain/search/viewPropertiesTitle';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { getOwnersSearchCount } from '../../brokerOwnerSubscription';
import type { OwnerSearchRoutes } from '../ownerSearchRoutes';
import { searchOwners } from '../searchOwners';
import { useOwnerSearchPage } from '../useOwnerSearchPage';
import { validateRG } from '../validateRG';
import { OwnerFilterList } from './OwnerFilterList';
import { OwnerSearchTop } from './OwnerSearchTop';
import { useBrokerOwnerSubs } from './useBrokerOwnerSubs';

const { BROKER_OWNER_STRINGS, SEARCH_ICON } = SELLER_CONSTANTS;
const { FILL_REQUIRED_FIELD, FILTERS, NO_PROPERTIES_AVAILABLE } = BROKER_OWNER_STRINGS;

interface OwnerFilterScreenProps {
  route: { params?: OwnerSearchRoutes['BROKER_OWNER_FILTER_SCREEN'] };
}

/** A broker says which owners to look for, and sees how many homes they have. */
export const OwnerFilterScreen = ({ route: { params } }: OwnerFilterScreenProps) => {
  useOwnerSearchPage();
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { filters, hasPlaces, setFilters, validationState, showMissing } = useBrokerOwnerSubs();
  const total = useSellerSelector(getOwnersSearchCount);
  const [isInfoShown, setInfoShown] = useState(false);
  // Judged by the working copy, so it changes with each edit and not only when something is
  // stored.
  const isIncomplete = validateRG(filters);

  // Serves both the button and the way back. Back leads here only if the screen was opened from
  // the search icon; otherwise the screen's usual way back applies.
  const showHomes = (): void => {
    // It counts for one way back: from the homes one comes here again, and then leaves.
    navigation.setParams({ source: undefined });
    // With pop, a page of homes that already lies below is returned to, instead of a second one
    // being put on top.
    navigation.navigate('BROKER_CITY_SELECT_SCREEN', undefined, { pop: true });
  };
  // showMissing runs first, so the fields show what they lack whatever happens next. Missing
  // fields are told before a count of 0, because without places no count is asked for. A count
  // that isn't known is not 0 and doesn't hold the broker back.
  const view = (): void => {
    showMissing();
    if (isIncomplete) dispatch(showNewToast(FILL_REQUIRED_FIELD));
    else if (total === 0) dispatch(showNewToast(NO_PROPERTIES_AVAILABLE));
    else {
      // Edits may so far exist only in the working copy, so that copy is passed on and not the
      // stored search.
      dispatch(searchOwners(filters));
      showHomes();
    }
  };

  // The dimmed button can still be pressed, since the press is what tells the broker why they
  // can't go on. Without places the title is given 0, as the total in the store may stem from
  // places chosen earlier.
  return (
    <>
      <Screen
        footer={
          <PrimaryButton
            onPress={view}
            style={[styles.button, (isIncomplete || total === 0) && styles.dimmed]}
            testID="viewOwnerHomes"
            title={viewPropertiesTitle(hasPlaces ? total : 0)}
          />
        }
        onBack={params?.source === SEARCH_ICON ? showHomes : undefined}
        testID="ownerFilters"
        title={FILTERS}
      >
        <OwnerSearchTop filters={filters} validationState={validationState} />
        <OwnerFilterList filters={filters} onChange={setFilters} onInfo={() => setInfoShown(true)} />
      </Screen>
      {isInfoShown && <PropertyTypeInfoSheet closeModal={() => setInfoShown(false)} isModal />}
    </>
  );
};

const styles = StyleSheet.create({
  button: { marginHorizontal: 24, marginVertical: 12 },
  dimmed: { opacity: 0.5 },
});
