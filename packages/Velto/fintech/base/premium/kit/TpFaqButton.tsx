/*
 * Draws an icon and a label in a row that calls `onPress`. The custom look changes size and
 * opacity, not what a press does.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { commonStrings } from '@tavreno/common/shared/strings/commonStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';

interface TpFaqButtonProps {
  onPress: () => void;
  /** Small and pale. */
  isCustom?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The custom look shrinks the icon from 25 to 16 and fades it to 0.5, but the label to 0.7. The
 * hit slop widens the touch area by 10 on each side, which helps most with the small version.
 */
export const TpFaqButton = ({ onPress, isCustom = false, style }: TpFaqButtonProps) => (
  <PressArea hitSlop={10} onPress={onPress} style={[styles.row, style]} testID="tpFaqButton">
    <CircleQuestionMark color={COLORS.white} opacity={isCustom ? 0.5 : 1} size={isCustom ? 16 : 25} />
    <BaseText look={[styles.title, isCustom && styles.pale]}>{commonStrings.faqs}</BaseText>
  </PressArea>
);

/**
 * `alignSelf` keeps the row as wide as its content, so the empty space beside it takes no presses
 * beyond the hit slop.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 7 },
  title: { ...SubTitles.s12_400, color: COLORS.white },
  pale: { opacity: 0.7 },
});
