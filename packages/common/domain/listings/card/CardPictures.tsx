import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { useRoles } from '../../../ui/theme/DarkLook';
import { CardCoverImage } from './CardCoverImage';
import { ImageCountBadge, type ImageCountHandle } from './ImageCountBadge';

interface CardPicturesProps {
  /** Their addresses. */
  pictures: readonly string[];
  height?: number;
}

/** The pictures of a home, side by side. The next one is fetched when its neighbour comes into sight. */
export const CardPictures = ({ pictures, height = 168 }: CardPicturesProps) => {
  const { inset } = useRoles();
  const badge = useRef<ImageCountHandle>(null);
  const [width, setWidth] = useState(0);
  const [reached, setReached] = useState(0);

  const look = ({ contentOffset: { x } }: NativeScrollEvent): void => {
    if (!width) return;
    const index = Math.min(pictures.length - 1, Math.max(0, Math.round(x / width)));
    badge.current?.updateCount(index);
    // Nothing is fetched for somebody who only scrolls past the card.
    if (x > 0) setReached((furthest) => Math.max(furthest, index + 1));
  };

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
        {pictures.map((picture, index) => (
          <View key={index} style={{ width, height }}>
            {index <= reached && <CardCoverImage source={picture} style={styles.picture} />}
          </View>
        ))}
      </ScrollView>
      <ImageCountBadge ref={badge} containerStyle={styles.count} imagesCount={pictures.length} />
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  count: { position: 'absolute', right: 10, bottom: 10 },
});
