import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { DatePickerModal, type DatePickerHandle } from '@tavreno/common/ui/datePicker/DatePickerModal';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModal, showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import {
  multipleImagesSelfUpload,
  updateSingleListingStatusOwner,
  type OwnerStatusChange,
} from '../listingActions';
import type { ListingRecord } from '../ListingRecord';
import { isPhoto, updateListingImageData, type TaggedPhoto } from '../photos/listingPhotoActions';
import { ListingPhotoSelectors } from '../photos/listingPhotos';
import { getRepostExtraData } from '../photos/photoLists';
import { OwnerRepostLoader } from './OwnerRepostLoader';
import { OwnerRepostSuccess } from './OwnerRepostSuccess';
import { RepostImageGrid } from './RepostImageGrid';

const { LISTING_TYPE_ACTIVE, SERVICE_RENT, ADD_PHOTOS } = SELLER_CONSTANTS;

interface OwnerRepostModalProps {
  item: ListingRecord;
  service: string;
  isPaidFlow?: boolean;
}

const quietButton = {
  backgroundColor: ROLES.light.card,
  titleColor: ROLES.light.accent,
} as const;

type Step = 'photos' | 'running' | 'done';

/** Brings an owner’s listing back with new photos, a cover and, for a home to let, the date from which it is free. */
export const OwnerRepostModal = ({ item, service, isPaidFlow = false }: OwnerRepostModalProps) => {
  const dispatch = useSellerDispatch();
  const photos = useSellerSelector(ListingPhotoSelectors.getListingImgData);
  const calendar = useRef<DatePickerHandle>(null);
  const [step, setStep] = useState<Step>('photos');
  const [cover, setCover] = useState<TaggedPhoto>();
  const [freeFrom, setFreeFrom] = useState(() => new Date());
  useEffect(() => {
    dispatch(updateListingImageData({}));
    return () => void dispatch(updateListingImageData({}));
  }, [dispatch]);

  const repost = (): void => {
    setStep('running');
    const available = writeTime(freeFrom, 'YYYY-MM-DD');
    const told = getRepostExtraData(photos, cover, available, item.total_images_count ?? 0);
    const change: OwnerStatusChange = {
      id: item.id,
      service,
      status: LISTING_TYPE_ACTIVE,
      date: told.available_from,
      coverPhoto: told.cover_image_url,
      isCalledFromRepostPopup: true,
      isPaidFlow,
      statusChangeCallback: ({ status }) => setStep(status ? 'done' : 'photos'),
    };
    if (photos.some(isPhoto))
      dispatch(
        multipleImagesSelfUpload({
          flatID: item.id,
          updatedImgData: photos,
          repost: change,
          onFailure: () => setStep('photos'),
        }),
      );
    else dispatch(updateSingleListingStatusOwner(change));
  };

  if (step === 'running') return <OwnerRepostLoader />;
  if (step === 'done') return <OwnerRepostSuccess onClose={() => hideModal()} />;
  return (
    <View style={styles.modal}>
      <RoleText kind="heading" style={styles.header}>
        {`${ADD_PHOTOS}, then go live again`}
      </RoleText>
      <ScrollView style={{ maxHeight: getHeight() * 0.5 }}>
        <RepostImageGrid cover={cover} listing={item} onChooseCover={setCover} photos={photos} />
      </ScrollView>
      {service === SERVICE_RENT && (
        <AppButton
          {...quietButton}
          containerStyle={styles.quiet}
          onPress={() => calendar.current?.show(freeFrom)}
          title={`Free from ${writeTime(freeFrom, 'D MMM YYYY')}`}
        />
      )}
      <View style={[styles.buttons, photos.length > 2 && styles.higher]}>
        <AppButton
          {...quietButton}
          containerStyle={[styles.quiet, styles.half]}
          onPress={() => hideModal()}
          title="Back"
        />
        <PrimaryButton onPress={repost} style={styles.half} testID="repostContinue" title="Continue" />
      </View>
      <DatePickerModal ref={calendar} minimumDate={new Date()} onDateSelect={setFreeFrom} />
    </View>
  );
};

export const renderOwnerRepostModal = (item: ListingRecord, service: string, isPaidFlow = false): void =>
  showModal({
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
