/*
 * Draws a rating as a row of five stars. Filled and empty stars are the same image and differ only
 * in tint. `StarRating` passes its colours on even when they are undefined, and the defaults of
 * `RatingStar` then apply.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KIT_IMAGES } from '../images/KIT_IMAGES';
import { KitImage } from '../images/KitImage';
import { Generic } from '../theme/tokens/Generic';
import { Layouts } from '../theme/tokens/Layouts';
import { Size } from '../theme/tokens/Size';

interface RatingStarProps {
  filled?: boolean;
  color?: string;
  /** Of a star that isn't filled. The usual one is for a dark background. */
  emptyColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Changes the icon alone: the box around it keeps its size and so does the row.
   */
  iconStyle?: StyleProp<ImageStyle>;
}

export const RatingStar = ({
  filled = false,
  color = Generic.warning,
  emptyColor = Generic.white35,
  containerStyle,
  iconStyle,
}: RatingStarProps) => (
  <View style={[Layouts.center, styles.star, containerStyle]}>
    <KitImage
      source={KIT_IMAGES.yellowStarFilled}
      style={[styles.icon, iconStyle]}
      tintColor={filled ? color : emptyColor}
    />
  </View>
);

/**
 * A star is filled when its position is less than the rating. For 3.5 these are 0, 1, 2 and 3, so
 * four stars; a negative rating fills none, and one above 4 fills all five.
 */
const POSITIONS = [0, 1, 2, 3, 4];

/**
 * Here `containerStyle` is for the row and isn't handed to the stars. The row is a single element
 * for a screen reader, which hears the rating and not five images.
 */
interface StarRatingProps extends Pick<RatingStarProps, 'color' | 'emptyColor' | 'containerStyle'> {
  rating?: number;
}

/** Five stars, of which a started one counts. */
export const StarRating = ({ rating = 0, color, emptyColor, containerStyle }: StarRatingProps) => (
  <View
    accessible
    accessibilityLabel={`Rated ${rating} out of ${POSITIONS.length}`}
    accessibilityRole="image"
    style={[Layouts.flexRow, containerStyle]}
  >
    {POSITIONS.map((position) => (
      <RatingStar key={position} color={color} emptyColor={emptyColor} filled={position < rating} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  star: { width: Size.size_24, height: Size.size_24, marginRight: Size.size_8 },
  icon: { width: Size.size_24, height: Size.size_24 },
});
