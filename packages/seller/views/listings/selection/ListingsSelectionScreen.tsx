/*
 * Lets a seller tick several listings and delete or unmark them in one go, or hands over to the
 * page that gives a bought package to one listing. For the bulk case the flow in the route params
 * picks an entry of SELECTION_FLOWS, which brings the requests, the texts and the change itself.
 * The ticks live in the state of the page and reach the lists through SelectingContext, so they
 * outlast a switch of tabs. The button opens a question, a yes dispatches the change, and a change
 * that went through ends the selection.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { ScreenInsets } from '@tavreno/common/ui/theme/ScreenInsets';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { serviceTitle, ServiceTabs } from '../../shared/tabs/ServiceTabs';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { listingKey } from '../listingKeys';
import { countChosen, NONE_CHOSEN, SelectingContext, toggleListing } from './ChosenListings';
import { endSelection, leaveSelection } from './endSelection';
import { SELECTION_FLOWS } from './selectionFlows';
import { SelectionList } from './SelectionList';
import { PackageListingPage } from './PackageListingPage';
import type { BulkSelection, SelectionRoutes } from './selectionRoutes';

const { BULK_DELETION_FLOW, SELECT_LISTINGS, SERVICE_BUY, SERVICE_PG, SERVICE_RENT } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;

/**
 * Defined once, outside the page: a component made during a render would be a new type each time,
 * and React would mount its list anew.
 */
const BuyPage = () => <SelectionList service={SERVICE_BUY} />;
const RentPage = () => <SelectionList service={SERVICE_RENT} />;
const PgPage = () => <SelectionList service={SERVICE_PG} />;

/** Homes for sale and to let are chosen together. PGs have caps of their own. */
const HOME_TABS = [
  { route: SERVICE_BUY, getComponent: () => BuyPage },
  { route: SERVICE_RENT, getComponent: () => RentPage },
];
const PG_TABS = [{ route: SERVICE_PG, getComponent: () => PgPage }];

/** Several listings are deleted, or lose their mark, to make room for others. */
const BulkSelectionPage = ({ params }: { params: BulkSelection }) => {
  const { flow, service } = params;
  const { open, button, emptyText, question, change } = SELECTION_FLOWS[flow];
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const insets = useSafeAreaInsets();
  const [chosen, setChosen] = useState(NONE_CHOSEN);
  // Counts over all services: two homes for sale and one to let give `Delete (3)`.
  const count = countChosen(chosen);
  const lists = useSellerSelector(({ listingLists }) => listingLists);

  // An effect event, so that the effect can run at mount alone and still read `flow` and `service`
  // without listing them.
  const openLists = useEffectEvent(() => open(service).forEach((action) => dispatch(action)));
  useEffect(() => openLists(), []);

  // Runs on a yes. The ticks are not cleared here, so a change that is refused leaves them in
  // place for another try.
  const confirm = (): void => {
    if (flow === BULK_DELETION_FLOW)
      trackEvent(EVENT_CATEGORY.LISTINGS, EVENT_ACTION.BULK_DELETE_LISTING_COMPLETE, EVENT_LABEL.delete);
    // The lists follow the change first, as they stand here.
    const end = (): void => queueMicrotask(() => dispatch(endSelection(params)));
    dispatch(change(chosen, end));
  };
  const ask = (): void =>
    navigation.navigate('PHOTO_MODAL_SCREEN', {
      ...question(count),
      confirmButtonWidth: 95,
      onConfirm: confirm,
    });

  // With nothing chosen there is no footer, so the question can’t be asked about an empty choice.
  return (
    <Screen
      footer={
        count > 0 && (
          <View style={styles.footer}>
            <PrimaryButton onPress={ask} testID="changeSelected" title={`${button} (${count})`} />
          </View>
        )
      }
      onBack={() => dispatch(leaveSelection)}
      scroll={false}
      testID="listingsSelection"
      title={SELECT_LISTINGS}
    >
      <ScreenInsets first={{ ...insets, top: 0, bottom: 0 }}>
        <SelectingContext
          value={{
            chosen,
            emptyText,
            // Builds on the latest choice, not on that of this render, so two quick presses both
            // count.
            toggle: (of, id) => setChosen((before) => toggleListing(before, of, id)),
          }}
        >
          <ServiceTabs
            getTitle={(route) => serviceTitle(route, lists[listingKey(route)]?.total)}
            initialRoute={service}
            rows={service === SERVICE_PG ? PG_TABS : HOME_TABS}
          />
        </SelectingContext>
      </ScreenInsets>
    </Screen>
  );
};

/**
 * The presence of `packageInfo` decides, not the value of `flow`; the `in` check also narrows the
 * type of the params for each branch.
 */
export const ListingsSelectionScreen = ({
  route: { params },
}: {
  route: { params: SelectionRoutes['LISTINGS_SELECTION_SCREEN'] };
}) =>
  'packageInfo' in params ? (
    <PackageListingPage packageInfo={params.packageInfo} />
  ) : (
    <BulkSelectionPage params={params} />
  );

const styles = StyleSheet.create({
  footer: { padding: 16 },
});
