import { StyleSheet, View } from 'react-native';
import { PressArea } from '../buttons/PressArea';
import { BoxedText } from '../text/BoxedText';
import { COLORS } from '../theme/COLORS';
import { Titles } from '../theme/tokens/typography';

export interface RatingBand {
  /** From how many points on a rating looks so. */
  readonly from: number;
  readonly colour: string;
  /** White, by default. */
  readonly textColour?: string;
}

/** The best first. */
const MOODS = [
  { from: 9, emoji: '😍', colour: '#1f9d74' },
  { from: 7, emoji: '😊', colour: '#8a9a2b' },
  { from: 5, emoji: '😐', colour: '#c98a1b' },
  { from: 0, emoji: '😞', colour: '#c8443f' },
] as const;

const moodOf = (rating: number) => MOODS.find(({ from }) => rating >= from) ?? MOODS[3];
export const getEmoji = (rating: number): string => moodOf(rating).emoji;
export const ratingBgColor = (rating: number): string => moodOf(rating).colour;

interface RatingScaleProps {
  /** The fewest points. The most are 10. */
  from: 0 | 1;
  rating?: number;
  onChoose: (rating: number) => void;
  /** Of what isn't reached. */
  colour?: string;
  textColour?: string;
  /** How good which rating looks, the best first. */
  bands?: readonly RatingBand[];
  /** What stands in the boxes in place of their points. */
  labels?: readonly string[];
}

/** Points in a row: all up to the chosen ones take their colour. */
export const RatingScale = ({
  from,
  rating = -1,
  onChoose,
  colour = 'rgba(255, 255, 255, 0.1)',
  textColour = COLORS.white,
  bands = MOODS,
  labels = [],
}: RatingScaleProps) => {
  const reached = bands.find((band) => rating >= band.from);
  return (
    <View accessibilityRole="radiogroup" style={styles.scale}>
      {Array.from({ length: 11 - from }, (_, index) => from + index).map((number, index) => (
        <PressArea
          key={number}
          accessibilityState={{ checked: number === rating }}
          activeOpacity={0.8}
          onPress={() => onChoose(number)}
          role="radio"
          style={[
            styles.box,
            number === from && styles.start,
            number === 10 && styles.end,
            { backgroundColor: (number <= rating && reached?.colour) || colour },
          ]}
          testID={`rating${number}`}
        >
          <BoxedText
            look={[
              styles.number,
              { color: number <= rating ? (reached?.textColour ?? COLORS.white) : textColour },
            ]}
          >
            {labels[index] ?? String(number)}
          </BoxedText>
        </PressArea>
      ))}
    </View>
  );
};

const RADIUS = 6;

const styles = StyleSheet.create({
  scale: { flexDirection: 'row', gap: 2 },
  box: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  start: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  end: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  number: Titles.t12_500,
});
