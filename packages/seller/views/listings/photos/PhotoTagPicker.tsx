/*
 * Lists the room tags in a modal and writes the chosen one to the photo at the given location. The
 * photos come from the store, updateTagData works out the new list, and the whole list is
 * dispatched back. The picker keeps no choice of its own: the marked row follows from the stored
 * tag, and its owner decides whether it is visible.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { KeyboardAwareModal } from '../../shared/sheets/KeyboardAwareModal';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { isPhoto, updateListingImageData } from './listingPhotoActions';
import { ListingPhotoSelectors } from './listingPhotos';
import { updateTagData } from './photoLists';
import type { PhotoTag } from './photoTags';

interface PhotoTagPickerProps {
  isOptionListVisible: boolean;
  onClose: () => void;
  /** The photo’s place in the list. */
  location: number;
  /**
   * Without tags the modal opens with no rows.
   */
  tagList?: readonly PhotoTag[];
  isPlotProperty?: boolean;
}

/** Asks which room a photo shows, beside the column in which it stands. */
export const PhotoTagPicker = ({
  isOptionListVisible,
  onClose,
  location,
  tagList = [],
  isPlotProperty = false,
}: PhotoTagPickerProps) => {
  const dispatch = useSellerDispatch();
  const photos = useSellerSelector(ListingPhotoSelectors.getListingImgData);
  // The location may point past the end or at an entry that isn't a photo; the current tag is then
  // empty text.
  const photo = photos[location];
  const current = isPhoto(photo) ? photo.tag : '';
  // Closes right after the dispatch. Leaving by the back button or the backdrop closes too, but
  // changes nothing.
  const choose = (tag: string): void => {
    dispatch(updateListingImageData({ updatedData: updateTagData(photos, tag, location) }));
    onClose();
  };
  // Even locations stand on the left and odd ones on the right: 0 and 2 left, 1 and 3 right. The
  // dividing line starts with the second row, so there is none above the first.
  return (
    <KeyboardAwareModal
      isVisible={isOptionListVisible}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      style={[
        styles.box,
        location % 2 ? styles.right : styles.left,
        isPlotProperty ? styles.ofPlot : styles.ofHome,
      ]}
    >
      <ScrollView bounces={false}>
        {tagList.map(({ name, uuid }, index) => (
          <PressArea
            key={uuid}
            accessibilityRole="radio"
            accessibilityState={{ checked: name === current }}
            onPress={() => choose(name)}
            style={[styles.row, index > 0 && styles.line, name === current && styles.chosen]}
          >
            <BaseText look={[styles.name, name === current && styles.chosenName]}>{name}</BaseText>
          </PressArea>
        ))}
      </ScrollView>
    </KeyboardAwareModal>
  );
};

/**
 * The hidden overflow cuts the chosen row's background to the rounded corners. The box for a plot
 * is a little wider and starts 80 lower.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 8, overflow: 'hidden' },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  ofHome: { width: 132 },
  ofPlot: { width: 136, marginTop: 80 },
  row: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 12 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: ROLES.light.line },
  chosen: { backgroundColor: ROLES.light.inset },
  name: { fontFamily: FONTS.appFont, fontSize: 12, color: ROLES.light.text },
  chosenName: { color: ROLES.light.accent },
});
