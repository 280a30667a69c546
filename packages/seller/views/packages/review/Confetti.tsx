/*
 * Draws 36 small coloured rectangles in an SVG, with place, colour, height and turn all computed
 * from the index of the piece.
 */
import Svg, { Rect } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

const WIDTH = 305;
const HEIGHT = 107;
const PIECES = 36;
const PAPERS = [COLORS.purple8, COLORS.pink8, COLORS.yellow3, COLORS.green5];

/** Paper snippets, thrown over the edge of a card. They lie the same each time. */
export const Confetti = () => (
  <Svg aria-hidden height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={WIDTH}>
    {Array.from({ length: PIECES }, (_, index) => {
      // Multiplying the index and wrapping at the edge scatters the pieces without random numbers:
      // piece 4 lies at x = 332 % 305 = 27 and y = 188 % 107 = 81.
      const x = (index * 83) % WIDTH;
      const y = (index * 47) % HEIGHT;
      return (
        <Rect
          key={index}
          fill={PAPERS[index % PAPERS.length]}
          height={4 + (index % 3) * 2}
          transform={`rotate(${(index * 37) % 180} ${x} ${y})`}
          width={4}
          x={x}
          y={y}
        />
      );
    })}
  </Svg>
);
