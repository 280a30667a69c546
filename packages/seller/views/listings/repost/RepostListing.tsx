/*
 * Asks how a listing should be brought back and then does it: with new photos, which are added on
 * a web page, or as it is, through a status change. The chosen way settles which button is shown,
 * and the step settles whether it is busy or the banner has taken its place. After a visit to the
 * photo page the choice moves to the plain repost, so both ways end in the same dispatch.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SelectableTile } from '../../shared/SelectableTile';
import type { SellerState } from '../../shared/state/SellerState';
import type { ListingTarget } from '../actions/ListingAction';
import { pageOfListing } from '../actions/verifyListing';
import { openPhotosWebview } from '../card/listingWebPages';
import { updateSingleListingStatusBroker } from '../listingActions';
import { RepostCountHeader } from './RepostCountHeader';
import { RepostedBanner } from './RepostedBanner';

const { LISTING_TYPE_ACTIVE, REPOST_HEADER, REPOST_WITH_PHOTOS, REPOST_AS_IT_IS, REPOST, ADD_PHOTOS, DONE } =
  SELLER_CONSTANTS;
/**
 * Both numbers are places in the list of titles drawn below; changing the order there means
 * changing them too.
 */
const WITH_PHOTOS = 0;
const AS_IT_IS = 1;

interface RepostListingProps {
  target: ListingTarget;
  /** Takes the sheet or the box away in which it stands. */
  close: () => void;
  /** The way that is chosen at first: with new photos, or as it is. */
  intialIndex?: typeof WITH_PHOTOS | typeof AS_IT_IS;
  /**
   * Handed on untouched with the status change.
   */
  resolveReports?: boolean;
}

/** Brings a listing back, or lets it run on. */
export const RepostListing = ({
  target,
  close,
  intialIndex = AS_IT_IS,
  resolveReports,
}: RepostListingProps) => {
  const { listing, service, isCommercial } = target;
  // The store itself is needed because pageOfListing takes getState. Unlike a selector, this
  // doesn't render again when the state changes.
  const { getState, dispatch } = useStore<SellerState>();
  const [way, setWay] = useState<number>(intialIndex);
  const [step, setStep] = useState<'choice' | 'running' | 'done'>('choice');
  // Undefined hides the line about reposts left, while 0 is shown as 0.
  const left = numberIn(listing.reposts_left);

  // When the page isn't connected the choice stays on photos.
  const addPhotos = (): void => {
    const page = pageOfListing(target, { getState, dispatch: dispatch as Dispatch<SellerState> });
    openPhotosWebview(page);
    // Back from there only the repost itself is left to do.
    if (page.isConnected) setWay(AS_IT_IS);
  };
  // The toast is turned off, as the steps here show the outcome: the banner on success, the choice
  // again on failure.
  const repost = (): void => {
    setStep('running');
    dispatch(
      updateSingleListingStatusBroker({
        id: listing.id,
        service,
        isCommercial,
        status: LISTING_TYPE_ACTIVE,
        resolveReports,
        showToast: false,
        isCalledFromRepostPopup: true,
        statusChangeCallback: ({ status }) => setStep(status ? 'done' : 'choice'),
      }),
    );
  };

  if (step === 'done')
    return (
      <>
        <RepostedBanner />
        <PrimaryButton onPress={close} testID="repostDone" title={DONE} />
      </>
    );
  // While a repost runs the tiles have no handler. Otherwise a press could swap the busy button
  // for the one that adds photos.
  return (
    <>
      <RepostCountHeader isRepostCountVisible={left !== undefined} repostCount={left} title={REPOST_HEADER} />
      <View accessibilityRole="radiogroup" style={styles.ways}>
        {[REPOST_WITH_PHOTOS, REPOST_AS_IT_IS].map((title, index) => (
          <SelectableTile
            key={title}
            focused={way === index}
            index={index}
            onPress={step === 'choice' ? setWay : undefined}
            style={WAY}
            testID={`repostWay-${index}`}
            title={title}
          />
        ))}
      </View>
      {way === WITH_PHOTOS ? (
        <PrimaryButton key="photos" onPress={addPhotos} testID="repostPhotos" title={ADD_PHOTOS} />
      ) : (
        <PrimaryButton
          key="repost"
          isBusy={step === 'running'}
          onPress={repost}
          testID="repost"
          title={REPOST}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', columnGap: 12 },
  way: { flex: 1 },
});
/**
 * Built once, so the tiles get the same object on every render. It must stand below styles, which
 * it reads as the module loads.
 */
const WAY = { container: styles.way };
