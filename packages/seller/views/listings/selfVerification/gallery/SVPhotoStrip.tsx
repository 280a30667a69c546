/*
 * Draws a room's photos in a row that ends with a tile for a new one. A press first tells through
 * onClick which photo it's about, or none, and then changes the step through onUpdate, as the next
 * step reads that choice. Both kinds of press also send an event with the listing, the seller and
 * the room.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SV_SCREEN_MAPPER, type SVStep } from '../SV_SCREEN_MAPPER';
import { SVSelector } from '../selfVerification';
import type { SVPhoto } from '../selfVerificationActions';
import { sendSVEvents } from '../sendSVEvents';
import { getTranslation } from '../svTranslation';

interface SVPhotoStripProps {
  /** The room's photos. */
  data?: readonly SVPhoto[];
  /**
   * Follows onClick at once for a new photo, and after DELAY for an existing one.
   */
  onUpdate: (step: SVStep) => void;
  /** Before each change of the step: on which photo, or on none for a new one. */
  onClick: (photo?: SVPhoto) => void;
  /** The room's name. */
  name: string;
  /** Of the listing, and of its seller. */
  id: string;
  uuid: string;
}

/** Before the photo opens, in milliseconds. */
const DELAY = 200;
/**
 * Stands among the photos in the list; as they are objects, comparing with this string is enough
 * to tell the last tile from them.
 */
const ADD = 'add';

/** A room's photos, and a place for one more. */
export const SVPhotoStrip = ({ data = [], onUpdate, onClick, name, id, uuid }: SVPhotoStripProps) => {
  const lang = useSellerSelector(SVSelector.getSelectedLanguage);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this a timer still running could change the step after the strip is gone, for example
  // when back is pressed within the 200 ms.
  useEffect(() => () => clearTimeout(timer.current), []);
  const event = { listing_id: String(id), seller_id: String(uuid), roomType: name };

  // The empty call clears a photo chosen earlier; otherwise the camera would replace that one
  // instead of adding.
  const add = (): void => {
    onClick();
    onUpdate(SV_SCREEN_MAPPER.finalGalleryCamera);
    sendSVEvents(SV_ACTIONS.GALLERY_ADD_PIC, event);
  };
  const view = (photo: SVPhoto): void => {
    onClick(photo);
    sendSVEvents(SV_ACTIONS.GALLERY_VIEW_PIC, event);
    // A second press within the delay starts it anew: after photo 1 and then photo 2 the step
    // changes once, and it's about photo 2.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onUpdate(SV_SCREEN_MAPPER.finalGalleryAddPhoto), DELAY);
  };

  // The extra tile counts for scrolling too: one photo makes two tiles, which stay put, while two
  // photos make three, which scroll. It also keeps an empty room's strip from being empty.
  const tiles = [...data, ADD] as const;
  return (
    <FlatList
      contentContainerStyle={styles.row}
      data={tiles}
      horizontal
      keyExtractor={(_tile, index) => String(index)}
      keyboardShouldPersistTaps="always"
      nestedScrollEnabled
      renderItem={({ item, index }) =>
        item === ADD ? (
          <PressArea onPress={add} style={[styles.tile, styles.add]} testID={`svAddPhoto_${name}`}>
            <CirclePlus color={ROLES.light.accent} size={30} />
            <RoleText kind="note" tone="accent">
              {getTranslation(lang, 'addPhoto')}
            </RoleText>
          </PressArea>
        ) : (
          <PressArea
            accessibilityLabel={`${name}, photo ${index + 1}`}
            onPress={() => view(item)}
            style={styles.tile}
            testID={`svPhoto_${name}_${index}`}
          >
            <Picture resizeMode="contain" source={{ uri: item.path }} style={StyleSheet.absoluteFill} />
          </PressArea>
        )
      }
      scrollEnabled={tiles.length > 2}
      showsHorizontalScrollIndicator={false}
    />
  );
};

/**
 * The pictures fill their tiles absolutely and so give them no size; width and height have to be
 * set here. The add style comes after tile in the array, so its background wins.
 */
const styles = StyleSheet.create({
  row: { columnGap: 10, paddingHorizontal: 16 },
  tile: {
    width: scale(131),
    height: scale(98),
    overflow: 'hidden',
    borderRadius: 11,
    backgroundColor: ROLES.light.inset,
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ROLES.light.accent,
    backgroundColor: ROLES.light.card,
  },
});
