/*
 * Shows a home's pictures as a paged horizontal strip with a counter on top. The measured width
 * sets the size of a page, and scrolling turns the offset into an index. That index moves the
 * counter through its ref and raises the mark up to which pictures are mounted.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { APP_CONSTANTS } from '../../../shared/constants/APP_CONSTANTS';
import { capitalizeFirstLetter } from '../../../shared/utilities/textCases';
import { MaybePressArea } from '../../../ui/buttons/MaybePressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { useRoles } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import type { GalleryImage } from '../galleries';
import { CardCoverImage } from './CardCoverImage';
import { ImageCountBadge, type ImageCountHandle } from './ImageCountBadge';

/** A plan is shown whole, a photo fills its place. */
export type CardPicture = Pick<GalleryImage, 'src' | 'isFloorPlan' | 'isPhotoUnderReview'> & {
  caption?: string | null;
};

interface CardPicturesProps {
  pictures: readonly CardPicture[];
  height?: number;
  /** A picture was pressed. */
  onPress?: (index: number) => void;
}

/**
 * A one-line label over a picture. The review note sits at the top and the caption at the bottom,
 * so both fit on one picture.
 */
const Note = ({ text, isAtTop = false }: { text: string; isAtTop?: boolean }) => (
  <BaseText look={[styles.note, isAtTop ? styles.top : styles.bottom]} numberOfLines={1}>
    {text}
  </BaseText>
);

/** The pictures of a home, side by side. The next one is fetched when its neighbour comes into sight. */
export const CardPictures = ({ pictures, height = 168, onPress }: CardPicturesProps) => {
  const { inset } = useRoles();
  const badge = useRef<ImageCountHandle>(null);
  // 0 until the first layout; pages take their width from it.
  const [width, setWidth] = useState(0);
  // The furthest index whose picture may be mounted. At 0 only the first one loads.
  const [reached, setReached] = useState(0);

  const look = ({ contentOffset: { x } }: NativeScrollEvent): void => {
    // Before layout there is no page width to divide by.
    if (!width) return;
    // With a width of 360, an offset of 500 gives 1.39 and so index 1: the counter shows 2 and
    // pictures up to index 2 are mounted. The clamp absorbs offsets from bouncing past either end.
    const index = Math.min(pictures.length - 1, Math.max(0, Math.round(x / width)));
    badge.current?.updateCount(index);
    // Nothing is fetched for somebody who only scrolls past the card.
    if (x > 0) setReached((furthest) => Math.max(furthest, index + 1));
  };

  // A page beyond the mark still takes its full width, so offsets and indexes agree before its
  // picture is mounted.
  const renderPicture = ({ src, caption, isFloorPlan, isPhotoUnderReview }: CardPicture, index: number) => (
    <MaybePressArea
      key={index}
      accessibilityLabel={caption || `Photo ${index + 1}`}
      activeOpacity={1}
      onPress={onPress && (() => onPress(index))}
      style={{ width, height }}
    >
      {index <= reached &&
        (isFloorPlan ? (
          <KitImage cacheImage resizeMode="contain" source={src} style={styles.picture} />
        ) : (
          <CardCoverImage source={src} style={styles.picture} />
        ))}
      {isPhotoUnderReview && (
        <Note isAtTop text={String(capitalizeFirstLetter(APP_CONSTANTS.PHOTO_UNDER_REVIEW))} />
      )}
      {caption && <Note text={caption} />}
    </MaybePressArea>
  );

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height, backgroundColor: inset }}
    >
      <ScrollView
        horizontal
        onScroll={({ nativeEvent }) => look(nativeEvent)}
        pagingEnabled
        scrollEnabled={pictures.length > 1}
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
      >
        {pictures.map(renderPicture)}
      </ScrollView>
      <ImageCountBadge ref={badge} containerStyle={styles.count} imagesCount={pictures.length} />
    </View>
  );
};

/**
 * The counter ignores touches, so a press on it reaches the picture below.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  count: { position: 'absolute', right: 10, bottom: 10, pointerEvents: 'none' },
  note: {
    position: 'absolute',
    left: 10,
    maxWidth: '75%',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.black70,
    fontFamily: FONTS.appFont,
    fontSize: 11,
    lineHeight: 14,
    color: COLORS.white,
  },
  top: { top: 10 },
  bottom: { bottom: 10 },
});
