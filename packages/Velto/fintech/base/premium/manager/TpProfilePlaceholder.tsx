/*
 * Draws a round photo inside a gradient ring, with a rating badge over its lower edge unless
 * `hideRating` is set. Screen readers get the badge as one phrase, such as "Rated 4 out of 5",
 * instead of a number and a star.
 */
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboard/dashboardGradients';

interface TpProfilePlaceholderProps {
  hideRating?: boolean;
  /**
   * Used as it comes, in the badge and in its spoken label, with no rounding. A caller without a
   * rating should set `hideRating`, or the badge shows with no number.
   */
  rateCount?: string | number;
  profileImage?: KitImageSource;
}

/** A manager’s photo, with how others rate them. */
export const TpProfilePlaceholder = ({
  hideRating = false,
  rateCount = '',
  profileImage = '',
}: TpProfilePlaceholderProps) => (
  <View style={styles.place}>
    <Gradient
      colors={GRAD_COLORS.GRAD_6}
      end={GRAD_COORDS.COORD_10}
      start={GRAD_COORDS.COORD_9}
      style={styles.ring}
    >
      <KitImage source={profileImage} style={styles.photo} />
    </Gradient>
    {!hideRating && (
      <View accessible accessibilityLabel={`Rated ${rateCount} out of 5`} style={styles.rating}>
        <BoxedText look={styles.count}>{rateCount}</BoxedText>
        <Star color={COLORS.white} fill={COLORS.white} size={9} />
      </View>
    )}
  </View>
);

/**
 * The ring and the photo both derive from this: 68 across outside and 62 for the photo leave 3 of
 * gradient on either side, with radii of 34 and 31.
 */
const SIZE = 68;

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2 },
  photo: {
    width: SIZE - 6,
    height: SIZE - 6,
    borderRadius: SIZE / 2 - 3,
    backgroundColor: COLORS.pansyPurple,
  },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    marginTop: -12,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '#a8336b',
  },
  count: { ...Titles.t12_500, color: COLORS.white },
});
