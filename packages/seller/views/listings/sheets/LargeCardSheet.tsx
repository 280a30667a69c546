/*
 * Opens a listing's large card in a sheet, with its main buttons in the footer. useSheetListing
 * supplies the listing from the route's params; until it is there, the body shows a spinner, or a
 * retry once the listing counts as missing. Closing the sheet records the event, resets the single
 * listing in the store and then leaves the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import type { ListingTarget } from '../actions/ListingAction';
import { serviceOfListing } from '../card/listingFacts';
import { ListingCardButtons } from '../cards/ListingCardButtons';
import { setSingleListingData } from '../listingActions';
import { LargeCard } from './LargeCard';
import { ListingSheet } from './ListingSheet';
import type { SheetsRoutes } from './sheetsRoutes';
import { useLargeCardButtons } from './useLargeCardActions';
import { useSheetListing } from './useSheetListing';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

/**
 * Draws nothing without buttons, so no empty bar with a border line is left in the sheet.
 */
const LargeCardButtons = ({ target }: { target: ListingTarget }) => {
  const buttons = useLargeCardButtons(target);
  return (
    buttons.length > 0 && (
      <View style={styles.buttons}>
        <ListingCardButtons actions={buttons} />
      </View>
    )
  );
};

/** All about a listing, over the list or the page that a link lays beneath. */
export const LargeCardSheet = ({
  route: { params },
}: {
  route: { params: SheetsRoutes['LISTING_DETAILS_MODAL'] };
}) => {
  const navigation = useNavigation();
  const dispatch = useSellerDispatch();
  const { listing, isMissing, load } = useSheetListing(params);
  // Stays undefined as long as the listing does, which holds back both the card and the footer. A
  // missing is_commercial counts as false.
  const target = listing && {
    listing,
    service: serviceOfListing(listing),
    isCommercial: listing.is_commercial === true,
  };
  const leave = (): void => {
    trackEvent(EVENT_CATEGORY.LISTING_TAB_CARD, EVENT_ACTION.BUTTON_CLICKED, { cta: 'closed_large_card' });
    dispatch(setSingleListingData({}));
    // Leaves only while this screen has the focus; when another has come to the front, the
    // navigation isn't touched.
    if (navigation.isFocused()) leaveScreen(navigation);
  };
  // Called just when there is no target; load serves as the retry.
  const renderWaiting = () =>
    isMissing ? (
      <TryAgain onPress={load} text={SELLER_CONSTANTS.SINGLE_LISTING_MISSING} />
    ) : (
      <Loading style={styles.loading}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  return (
    <ListingSheet
      footer={target && <LargeCardButtons target={target} />}
      isLarge
      onModalClose={leave}
      testID="largeCard"
    >
      {target ? <LargeCard target={target} /> : renderWaiting()}
    </ListingSheet>
  );
};

const styles = StyleSheet.create({
  loading: { paddingVertical: 80 },
  buttons: { padding: 16, borderTopWidth: 1, borderColor: ROLES.light.line },
});
