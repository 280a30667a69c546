import Star from 'lucide-react-native/icons/star';
import type { ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useRoles } from '../theme/DarkLook';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';

const STARS = [0, 1, 2, 3, 4];

interface TestimonialStarsProps {
  rating?: number;
  size?: number;
  colour?: string;
  /** Of a star that wasn't given. The usual one fits the ground. */
  emptyColour?: string;
  /** Draws a star in a way of its own. */
  StarPicture?: ComponentType<{ isGiven: boolean }>;
  style?: StyleProp<ViewStyle>;
}

/** How many of five stars a customer gave. */
export const TestimonialStars = ({
  rating = 1,
  size = 20,
  colour = VELTO_COLORS.orange_light76,
  emptyColour,
  StarPicture,
  style,
}: TestimonialStarsProps) => {
  const { inset } = useRoles();
  return (
    <View
      accessible
      accessibilityLabel={`Rated ${rating || 0} out of ${STARS.length}`}
      accessibilityRole="image"
      style={[styles.stars, style]}
    >
      {STARS.map((star) => {
        if (StarPicture) return <StarPicture key={star} isGiven={star < rating} />;
        const fill = star < rating ? colour : (emptyColour ?? inset);
        return <Star key={star} color={fill} fill={fill} size={size} />;
      })}
    </View>
  );
};

const styles = StyleSheet.create({ stars: { flexDirection: 'row' } });
