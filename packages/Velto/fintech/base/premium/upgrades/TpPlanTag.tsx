/*
 * Draws a plan's tag as a ribbon that sticks out past the right edge of its parent, with a small
 * triangle folded under the part that overhangs. Its height depends on the title, so it is laid
 * out once without a `top`, measured, and then moved beside the plan's picture by the offset kept
 * in state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { GRADIENT_COLORS } from '../kit/planGradients';
import { CARD_INNER_CONTENT_PADDING } from '../kit/TpCommonPageStyles';
import { TpCardTag } from '../planTable/TpCardTag';

/** Of the plan's picture: the ribbon stands beside its middle. */
export const PLAN_ICON_SIZE = 45;
/** How far the ribbon reaches beyond the card. */
const OVERHANG = 6;

/**
 * With a ribbon 28 high, |28 - 45| / 2 = 8.5 is rounded up to 9, so it starts 9 below the card's
 * inner padding.
 */
export const ribbonTop = (height: number): number =>
  CARD_INNER_CONTENT_PADDING + Math.ceil(Math.abs(height - PLAN_ICON_SIZE) / 2);

interface TpPlanTagProps {
  title: string;
  isPopular: boolean;
}

/** The ribbon around the side of a plan's card. */
export const TpPlanTag = ({ title, isPopular }: TpPlanTagProps) => {
  const [top, setTop] = useState<number>();
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // A height of 0 is no measurement yet: `top` then keeps its last value.
        if (layout.height) setTop(ribbonTop(layout.height));
      }}
      style={[styles.ribbon, { top }]}
    >
      <TpCardTag isPopular={isPopular} style={styles.tag} title={title} titleStyle={styles.title} />
      <Svg height={OVERHANG} style={styles.fold} width={OVERHANG}>
        <Path
          d={`M0 0H${OVERHANG}L0 ${OVERHANG}Z`}
          fill={isPopular ? COLORS.royalPink : GRADIENT_COLORS.COLOR_2[1]}
          fillOpacity={0.6}
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', right: -OVERHANG, width: '55%' },
  tag: { alignSelf: 'stretch', borderBottomRightRadius: 0 },
  title: { ...Titles.t12_500, marginVertical: 6, lineHeight: 16, color: COLORS.white },
  // Where it goes behind the card
  fold: { position: 'absolute', top: '100%', right: 0 },
});
