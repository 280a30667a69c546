/*
 * Leads an owner through a repost inside one modal box: choose photos, wait, then see the success
 * screen. Photos live in the store, where uploads put them, while the step, the chosen cover and
 * the date are local. On Continue, photos not yet handed over go out first with the status change
 * attached; with none to hand over, the status change is dispatched directly. Its callback decides
 * whether the box ends on success or returns to the photos with the choices still in place.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PhotoSource } from '@tavreno/common/platform/photoPicker';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal, showModal } from '../../shared/modalBox';
import { PhotoSources, takePhotos } from '../../shared/photos/askForPhotos';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import {
  multipleImagesSelfUpload,
  updateSingleListingStatusOwner,
  type OwnerStatusChange,
} from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import { isPhoto, updateListingImageData, uploadListingImage } from '../photos/listingPhotoActions';
import { ListingPhotoSelectors } from '../photos/listingPhotos';
import { getRepostExtraData } from '../photos/photoLists';
import { NO_REASON } from '../writes/writeStatus';
import { OwnerRepostLoader } from './OwnerRepostLoader';
import { OwnerRepostSuccess } from './OwnerRepostSuccess';
import { MOST_AT_ONCE, RepostImageGrid } from './RepostImageGrid';

const { LISTING_TYPE_ACTIVE, SERVICE_RENT, ADD_PHOTOS } = SELLER_CONSTANTS;

interface OwnerRepostModalProps {
  item: ListingRecord;
  /**
   * Compared with SERVICE_RENT to decide whether a date is asked for and sent.
   */
  service: string;
  isPaidFlow?: boolean;
}

const quietButton = {
  backgroundColor: ROLES.light.card,
  titleColor: ROLES.light.accent,
} as const;

/**
 * From 'running' only a callback leads on: to 'done' when the status is truthy, otherwise back to
 * 'photos'.
 */
type Step = 'photos' | 'sources' | 'running' | 'done';

/** Brings an owner’s listing back with new photos, a cover and, for a home to let, the date from which it is free. */
export const OwnerRepostModal = ({ item, service, isPaidFlow = false }: OwnerRepostModalProps) => {
  const dispatch = useSellerDispatch();
  const photos = useSellerSelector(ListingPhotoSelectors.getListingImgData);
  const calendar = useRef<DatePickerHandle>(null);
  const [step, setStep] = useState<Step>('photos');
  // Keeps Continue busy while photos are on their way, as own holds only those that have arrived
  // and a repost now would leave the others out.
  const isArriving = useSellerSelector(ListingPhotoSelectors.getArrivingPhotos).length > 0;
  const [chosenCover, setChosenCover] = useState('');
  // The services take none twice: after a repost that failed they may have these already.
  const [given, setGiven] = useState<readonly string[]>([]);
  // Made once, so the earliest day that can be picked stays the same object through every render,
  // and freeFrom starts on it.
  const [today] = useState(() => new Date());
  const [freeFrom, setFreeFrom] = useState(today);
  // The photo list is in the store and outlives this box. It is therefore reset on opening and
  // again on closing, so that photos for one listing don't turn up under the next.
  useEffect(() => {
    dispatch(updateListingImageData({}));
    return () => void dispatch(updateListingImageData({}));
  }, [dispatch]);

  // A listing with photos keeps its cover.
  const imagesCount = item.total_images_count ?? 0;
  // The list also holds entries that aren't photos; these must be neither uploaded nor made the
  // cover.
  const own = photos.filter(isPhoto);
  // Looked up by uri on each render. If the chosen photo is removed, the first one left takes
  // over; with no photos there is no cover.
  const cover = own.find(({ uri }) => uri === chosenCover) ?? own[0];
  const isToLet = service === SERVICE_RENT;

  // The box in which this stands is the only one: asked in another, the question would take its place.
  const add = async (from: PhotoSource): Promise<void> => {
    // Goes back to the grid before the picker is awaited, so the owner sees the tiles of arriving
    // photos there. Each photo is uploaded by an action of its own.
    setStep('photos');
    for (const body of await takePhotos(from, MOST_AT_ONCE)) dispatch(uploadListingImage({ body }));
  };
  const repost = (): void => {
    setStep('running');
    // Undefined for any other service, so that no date of availability is passed on for a sale.
    const available = isToLet ? writeTime(freeFrom, 'YYYY-MM-DD') : undefined;
    const told = getRepostExtraData(photos, cover, available, imagesCount);
    const change: OwnerStatusChange = {
      id: item.id,
      service,
      status: LISTING_TYPE_ACTIVE,
      reason: '',
      reason_id: NO_REASON,
      date: told.available_from,
      coverPhoto: told.cover_image_url,
      isCalledFromRepostPopup: true,
      isPaidFlow,
      // A failed change returns to the photos. The component was mounted all along, so cover, date
      // and given are still there for another try.
      statusChangeCallback: ({ status }) => setStep(status ? 'done' : 'photos'),
    };
    // If given holds 'a' and the owner now has 'a' and 'b', only 'b' is uploaded. If both were
    // given, fresh is empty and the status change goes out alone.
    const fresh = own.filter(({ coverImgData: hash }) => !given.includes(hash));
    if (fresh.length)
      dispatch(
        multipleImagesSelfUpload({
          flatID: item.id,
          updatedImgData: fresh,
          repost: change,
          // Noted when the upload succeeds, whatever becomes of the repost after it. The loader
          // offers no second press meanwhile, so given from this render is still the current list.
          onSuccess: () => setGiven([...given, ...fresh.map(({ coverImgData: hash }) => hash)]),
          onFailure: () => setStep('photos'),
        }),
      );
    else dispatch(updateSingleListingStatusOwner(change));
  };

  // These returns must stay below all the hooks, which React needs in the same order on every
  // render. The steps swap what is drawn, not the component, so the reset on closing doesn't run
  // between them.
  if (step === 'running') return <OwnerRepostLoader />;
  if (step === 'done') return <OwnerRepostSuccess onClose={() => hideModal()} />;
  if (step === 'sources') return <PhotoSources onChoose={(from) => void add(from)} />;
  // With photos already on the listing, the grid gets null as cover and no handler: no photo is
  // marked and none can be chosen.
  return (
    <View style={styles.modal}>
      <RoleText kind="heading" style={styles.header}>
        {`${ADD_PHOTOS}, then go live again`}
      </RoleText>
      <ScrollView style={{ maxHeight: getHeight() * 0.5 }}>
        <RepostImageGrid
          cover={imagesCount ? null : cover}
          listing={item}
          onAdd={() => setStep('sources')}
          onChooseCover={imagesCount ? undefined : ({ uri }) => setChosenCover(uri)}
          photos={photos}
        />
      </ScrollView>
      {isToLet && (
        <AppButton
          {...quietButton}
          containerStyle={styles.quiet}
          onPress={() => calendar.current?.show(freeFrom)}
          title={`Free from ${writeTime(freeFrom, 'D MMM YYYY')}`}
        />
      )}
      <View style={[styles.buttons, photos.length > 2 && styles.higher]}>
        <View style={styles.half}>
          <AppButton
            {...quietButton}
            containerStyle={styles.quiet}
            onPress={() => hideModal()}
            title="Back"
          />
        </View>
        <View style={styles.half}>
          <PrimaryButton isBusy={isArriving} onPress={repost} testID="repostContinue" title="Continue" />
        </View>
      </View>
      <DatePickerModal ref={calendar} minimumDate={today} onDateSelect={setFreeFrom} />
    </View>
  );
};

/**
 * Opens the box from plain code, without a component around it; ownerRepostEpic calls it for each
 * openOwnerRepost action.
 */
export const renderOwnerRepostModal = (item: ListingRecord, service: string, isPaidFlow = false): void =>
  showModal({
    // The values are held by this function, so the box keeps showing the listing as it was when
    // opened.
    renderedComponent: () => <OwnerRepostModal isPaidFlow={isPaidFlow} item={item} service={service} />,
  });

const styles = StyleSheet.create({
  modal: { padding: 16, rowGap: 16 },
  header: { textAlign: 'center' },
  buttons: { flexDirection: 'row', columnGap: 12, marginTop: 42 },
  higher: { marginTop: 14 },
  quiet: { height: 48, borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.accent },
  half: { flex: 1 },
});
