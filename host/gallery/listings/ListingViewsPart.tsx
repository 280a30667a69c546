/*
 * Shows the small views around a seller's listings with fixed props, inside a SellerStage that
 * gives them the seller store and navigation. Most handlers only write down a name, which then
 * appears in the title of one example, so a press can be followed without real work being done.
 * Views that cover the screen are opened by buttons, either through the shared modal or, for the
 * coach mark, by local state. The photos are the exception to the fixed props: they come from the
 * store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VerifyToBoostModal } from '@tavreno/seller/views/listings/actions/VerifyToBoostModal';
import { ListingInProgressBar } from '@tavreno/seller/views/listings/cards/ListingInProgressBar';
import { PackageRibbon } from '@tavreno/seller/views/listings/cards/PackageRibbon';
import { ReportedCircleCoachmark } from '@tavreno/seller/views/listings/cards/ReportedCircleCoachmark';
import {
  ProgressText,
  SocialMediaButton,
  ViewMediaButton,
} from '@tavreno/seller/views/listings/insights/socialMediaPromotion';
import { ListingPhotoSelectors } from '@tavreno/seller/views/listings/photos/listingPhotos';
import { OwnerRepostLoader } from '@tavreno/seller/views/listings/repost/OwnerRepostLoader';
import { OwnerRepostModal } from '@tavreno/seller/views/listings/repost/OwnerRepostModal';
import { OwnerRepostSuccess } from '@tavreno/seller/views/listings/repost/OwnerRepostSuccess';
import { RepostCountHeader } from '@tavreno/seller/views/listings/repost/RepostCountHeader';
import { RepostedBanner } from '@tavreno/seller/views/listings/repost/RepostedBanner';
import { RepostImageGrid } from '@tavreno/seller/views/listings/repost/RepostImageGrid';
import { DCCancelHint } from '@tavreno/seller/views/listings/verification/DCCancelHint';
import { DCRequestForm } from '@tavreno/seller/views/listings/verification/DCRequestForm';
import { DCRequestSuccess } from '@tavreno/seller/views/listings/verification/DCRequestSuccess';
import { VerificationOptions } from '@tavreno/seller/views/listings/verification/VerificationOptions';
import { showModal } from '@tavreno/seller/views/shared/modalBox';
import { useSellerSelector } from '@tavreno/seller/views/shared/state/useSellerSelector';
import { Example, Examples } from '../Examples';
import { SellerStage } from './SellerStage';

/**
 * One listing for both the repost modal and the photo grid. It has just these three fields, so
 * anything else a view reads from it is undefined.
 */
const HOME = { id: 1, property_type_id: 1, listing_type: 'rent' };
/**
 * Stands in for the measured place of an info icon. Both points are 260 down; on a window 360
 * wide, x 90 lies left of the middle at 180 and x 230 right of it, so the mark can be seen on
 * either side.
 */
const PILLS = { 'near the left': { x: 90, y: 260 }, 'near the right': { x: 230, y: 260 } } as const;

/**
 * Holds the name of the open mark, or undefined when none is, so at most one is open at a time.
 * The spread joins the point and the count: 'near the left' becomes x 90, y 260, reportedCount 2.
 * Because the name is also the mark's key, going from one name to the other mounts a new mark, and
 * nothing the old one had worked out for its place is carried over.
 */
const Pills = () => {
  const [open, setOpen] = useState<keyof typeof PILLS>();
  return (
    <>
      {(Object.keys(PILLS) as (keyof typeof PILLS)[]).map((name) => (
        <ActionButton
          key={name}
          buttonType="OUTLINE"
          onPress={() => setOpen(name)}
          title={`ReportedCircleCoachmark, ${name}`}
        />
      ))}
      {open && (
        <ReportedCircleCoachmark
          key={open}
          infoIconCordinates={{ ...PILLS[open], reportedCount: 2 }}
          onClose={() => setOpen(undefined)}
        />
      )}
    </>
  );
};

/**
 * Reads the seller store through a hook, so it has to be drawn below the store's provider, which
 * is why it is handed to SellerStage and not drawn directly.
 */
const Views = () => {
  // Comes from the store and not from HOME, so the grid follows whatever image data the store has
  // at the moment.
  const photos = useSellerSelector(ListingPhotoSelectors.getListingImgData);
  // Closing the hint sets this to false and nothing sets it back, so the hint returns only when
  // the part is mounted again.
  const [showsHint, setShowsHint] = useState(true);
  const [pressed, setPressed] = useState('Nothing yet');
  // Makes a handler for a name: note('Renew') does nothing yet, and the function it returns sets
  // the title to 'Pressed: Renew' when called. That function ignores its arguments, so it fits
  // onPress, onClick, onClose and onSubmit alike. The modal and VerificationOptions use the same
  // two names, so the title doesn't tell which of them was pressed.
  const note = (name: string) => (): void => setPressed(name);
  return (
    <Examples>
      <Example style={styles.list} title="PackageRibbon">
        <PackageRibbon look="basic" primaryText="Basic" secText="|  active till 5 Jan '27" />
        <PackageRibbon look="premium" primaryText="Premium +" secText="|  active till 5 Jan '27" />
        <PackageRibbon
          look="assist"
          primaryText="Assist with Photoshoot"
          secText="|  active till 5 Jan '27"
          showKnowMoreText={false}
        />
        <PackageRibbon
          btnText="Renew"
          look="renewal"
          onPress={note('Renew')}
          secText="Your package ends today"
        />
      </Example>
      <Example style={styles.list} title={`Pressed: ${pressed}`}>
        <ListingInProgressBar isDcInProgress shortsInProgress />
        <View style={styles.dark}>
          <SocialMediaButton onClick={note('SocialMediaButton')} />
          <ViewMediaButton onClick={note('ViewMediaButton')} />
          <ProgressText startDateTime="6 pm" />
        </View>
      </Example>
      <Example style={styles.list} title="Over the screen">
        <Pills />
        <ActionButton
          buttonType="OUTLINE"
          onPress={() =>
            showModal({
              // Given as a function, so the modal's host draws it, outside this tree. Its handlers
              // still reach the state here through their closure, so the title below changes while
              // the modal is up. They only note the name; neither of them closes the modal.
              renderedComponent: () => (
                <VerifyToBoostModal
                  requestDCVerification={note('A visit')}
                  verifyNow={note('One’s own photos')}
                />
              ),
            })
          }
          title="VerifyToBoostModal"
        />
        <ActionButton
          buttonType="OUTLINE"
          onPress={() =>
            showModal({ renderedComponent: () => <OwnerRepostModal item={HOME} service="rent" /> })
          }
          title="OwnerRepostModal"
        />
      </Example>
      <Example style={styles.list} title="RepostImageGrid, with a PhotoTagPicker for each photo">
        <RepostImageGrid listing={HOME} photos={photos} />
      </Example>
      <Example style={styles.list} title="A repost">
        <RepostCountHeader isRepostCountVisible repostCount={2} title="Repost your listing" />
        <OwnerRepostLoader />
        <OwnerRepostSuccess onClose={note('OwnerRepostSuccess')} />
        <RepostedBanner />
      </Example>
      <Example style={styles.list} title="A verification">
        <VerificationOptions
          onRequestDCVerification={note('A visit')}
          onSelfVerify={note('One’s own photos')}
        />
        <DCRequestForm onSubmit={note('DCRequestForm')} />
        <DCRequestSuccess />
        <View style={styles.hint}>
          <DCCancelHint isVisible={showsHint} onClose={() => setShowsHint(false)} />
        </View>
      </Example>
    </Examples>
  );
};

/** The small views around a seller’s listings. */
export const ListingViewsPart = () => <SellerStage getPart={() => Views} />;

/**
 * The fixed height of hint keeps its room when the hint is closed, so the layout doesn't jump. The
 * dark style gives the media buttons and the progress text the page colour of the dark roles to
 * lie on.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: 16, rowGap: 12 },
  dark: { rowGap: 12, padding: 12, backgroundColor: ROLES.dark.page },
  hint: { height: 160 },
});
