/*
 * Shows a home's pictures in a pager, with chips to choose a category and a viewer for the large
 * ones. Two lists matter: `pictures` has each image with a source, and `shown` has those of the
 * current tab. The pager works on `shown` and the viewer on `pictures`, so a pressed index must be
 * translated between them. With no pictures there is either a placeholder, while loading, or a
 * slot for requesting some.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardPictures, type CardPicture } from '@tavreno/common/domain/listings/card/CardPictures';
import { RequestImageSlot } from '@tavreno/common/domain/listings/card/RequestImageSlot';
import { recordsIn, wordOf, type Listing } from '@tavreno/common/domain/listings/listingFields';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { PictureViewer, type ViewedPicture } from '@tavreno/common/ui/pictureViewer/PictureViewer';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { contactSeller } from '../contact/contactSeller';
import { trackImageViewedEvent } from '../results/searchEvents';

const SOURCE = 'vertical_gallery';
const HEIGHT = 230;

const pictureOf = (image: AnswerFields): CardPicture => ({
  src: textOf(image.src),
  caption: textOf(image.caption),
  isFloorPlan: image.isFloorPlan === true,
  isPhotoUnderReview: image.isPhotoUnderReview === true,
});

/**
 * Joins just the parts that exist: a caption "Hall" under review is followed by " · " and the
 * review text, while either one alone has no separator.
 */
const viewedOf = ({ src, caption, isPhotoUnderReview }: CardPicture): ViewedPicture => ({
  source: src,
  caption: [caption, isPhotoUnderReview && APP_CONSTANTS.PHOTO_UNDER_REVIEW].filter(Boolean).join(' · '),
});

/** The pictures of a home, by what they show. A press shows them large. */
export const PropertyPictures = ({ home, isLoading }: { home: Listing; isLoading: boolean }) => {
  const dispatch = useSuiteDispatch();
  const { inset } = useRoles();
  const [chosen, setChosen] = useState<string>();
  // Closing changes `isOpen` and keeps `start`, so the viewer doesn't jump to another picture as
  // it goes.
  const [viewer, setViewer] = useState({ isOpen: false, start: 0 });
  const pictures = recordsIn(home.gallery_images).filter(({ src }) => textOf(src));
  // The set drops repeats and keeps the order of first appearance: Hall, Kitchen, Hall gives Hall,
  // Kitchen. Images without a category add no tab.
  const tabs = [...new Set(pictures.map(({ category }) => textOf(category)).filter(Boolean))];
  // The tabs of a list's short gallery may go when all pictures come.
  const tab = tabs.find((name) => name === chosen) ?? tabs[0];
  const shown = pictures.filter(({ category }) => tab === undefined || textOf(category) === tab);

  // Must come before the check below, which would otherwise offer to request pictures that may
  // still be on their way. The placeholder is as high as the pager, so the page doesn't shift.
  if (!pictures.length && isLoading) return <View style={[styles.place, { backgroundColor: inset }]} />;
  if (!pictures.length)
    return (
      <RequestImageSlot
        handleRequestImageCTA={() => contactSeller({ home, source: SOURCE })}
        property={home}
        serviceName={wordOf(home.type)}
        showNewReqBtn
      />
    );

  // `indexOf` finds the pressed image by identity, which works because `shown` is filtered from
  // `pictures` without copying. With Hall, Kitchen, Kitchen and the Kitchen tab open, a press on
  // index 1 starts the viewer at 2. The `key` gives each tab a fresh pager.
  return (
    <View style={styles.pictures} testID="propertyPictures">
      <CardPictures
        key={tab}
        height={HEIGHT}
        onPress={(index) => setViewer({ isOpen: true, start: pictures.indexOf(shown[index] ?? {}) })}
        pictures={shown.map(pictureOf)}
      />
      <PictureViewer
        onClose={() => setViewer({ ...viewer, isOpen: false })}
        pictures={pictures.map((image) => viewedOf(pictureOf(image)))}
        start={viewer.start}
        visible={viewer.isOpen}
      />
      {tabs.length > 1 && (
        <ChipRow>
          {tabs.map((name) => (
            <Chip
              key={name}
              isSelected={name === tab}
              label={name}
              onPress={() => {
                setChosen(name);
                dispatch(
                  trackImageViewedEvent(
                    SOURCE,
                    pictures.findIndex(({ category }) => category === name),
                  ),
                );
              }}
            />
          ))}
        </ChipRow>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ pictures: { gap: 10 }, place: { height: HEIGHT } });
