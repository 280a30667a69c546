/*
 * Supplies a gold star picture to the common star row, which gets the rating and draws the stars
 * with it.
 */
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { TestimonialStars as Stars } from '@tavreno/common/ui/sections/TestimonialStars';

/**
 * Drawn in a 24 by 24 box, which the viewBox scales down to 21.
 */
const STAR =
  'M12 2.5l2.92 5.91 6.58.96-4.76 4.64 1.12 6.54L12 17.77l-5.86 3.08 1.12-6.54L2.5 9.37l6.58-.96L12 2.5z';
const GOLD = '#FFD700';

/**
 * The gradient runs from right to left: full gold on the right, pale on the left. A star not given
 * is white, so it vanishes on a white card.
 */
const Star = ({ isGiven }: { isGiven: boolean }) => (
  <Svg height={21} viewBox="0 0 24 24" width={21}>
    <Defs>
      <LinearGradient id="gold" x1="100%" x2="0%" y1="0%" y2="0%">
        <Stop offset="0%" stopColor={GOLD} />
        <Stop offset="100%" stopColor="#FFF5A8" />
      </LinearGradient>
    </Defs>
    <Path
      d={STAR}
      fill={isGiven ? 'url(#gold)' : 'white'}
      stroke={isGiven ? GOLD : 'white'}
      strokeLinejoin="round"
      strokeWidth={0.5}
    />
  </Svg>
);

/** The golden stars that an owner gave. */
export const TestimonialStars = ({ rating = 5 }: { rating?: number }) => (
  <Stars StarPicture={Star} rating={rating} />
);
