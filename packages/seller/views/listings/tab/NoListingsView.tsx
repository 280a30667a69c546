/*
 * Fills the place of an empty list with a picture, a message and, if the seller has nothing in
 * that service, a button to post a listing. The button either opens the upload screens of the app
 * or hands over to openPostingPage, depending on the user, the sector, the service and a remote
 * switch.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { NetInfoSelectors } from '../../shared/NetInfoSelectors';
import { getSelfUploadRnValue } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sendGAForOwnerType } from '../../shared/sendGAForOwnerType';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { openPostingPage } from '../actions/openPostingPage';
import type { ListingService } from '../listingKeys';

const {
  ADD_LISTINGS,
  INTERNET_ERROR_MESSAGE,
  NO_LISTINGS,
  NO_LISTINGS_SCREEN,
  NO_TITANIUN_LISTINGS,
  SCREEN_NAME_LISTINGS,
  SERVICE_PG,
} = SELLER_CONSTANTS;

/**
 * The two kinds of emptiness are told apart here: a list can be empty because filters hide its
 * listings, and then totalListingsCount is above 0 and no button is offered.
 */
interface NoListingsViewProps {
  service: ListingService;
  isCommercial: boolean;
  /** Of the service, whatever the list shows. */
  totalListingsCount: number;
  onlyZireruziFilterApplied: boolean;
}

/** Stands where the list shows nothing. Who has nothing there can post it. */
export const NoListingsView = ({
  totalListingsCount,
  onlyZireruziFilterApplied,
  service,
  isCommercial,
}: NoListingsViewProps) => {
  const { dispatch, getState } = useStore<SellerState>();
  const post = (): void => {
    // State is read at the moment of the press, so the component needn’t subscribe to the
    // connection or the switch, and a change since the last render still counts.
    const state = getState();
    // Comes before either way of posting, so without a connection the seller gets a toast and
    // stays here.
    if (NetInfoSelectors.isOffline(state)) return void dispatch(showNewToast(INTERNET_ERROR_MESSAGE));
    // All four must hold. An owner with the switch on who posts a home for rent stays in the app;
    // the same owner goes to the posting page for a PG or a commercial listing.
    const isInApp =
      getSelfUploadRnValue(state) &&
      UserSelectors.getIsOwner(state) &&
      !isCommercial &&
      service !== SERVICE_PG;
    if (!isInApp) return openPostingPage({ service, isCommercial, sourceScreen: SCREEN_NAME_LISTINGS });
    getSellerNavigator()?.navigate('UPLOAD_PROPERTY_STACK');
    // Sent for the way inside the app alone; the other branch has returned by now and passes its
    // source screen along instead.
    sendGAForOwnerType({ from: NO_LISTINGS_SCREEN, screen_name: NO_LISTINGS_SCREEN });
  };
  return (
    <View style={styles.view} testID="noListings">
      <View style={styles.picture}>
        <House color={ROLES.light.accent} size={40} strokeWidth={1.4} />
      </View>
      <RoleText kind="heading" style={styles.text}>
        {onlyZireruziFilterApplied ? NO_TITANIUN_LISTINGS : NO_LISTINGS}
      </RoleText>
      {totalListingsCount <= 0 && (
        <PrimaryButton onPress={post} style={styles.button} testID="addListing" title={ADD_LISTINGS} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  view: { alignItems: 'center', rowGap: 16, paddingHorizontal: 16, paddingVertical: 32 },
  picture: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: ROLES.light.tint,
  },
  text: { textAlign: 'center' },
  button: { paddingHorizontal: 24 },
});
