import type { StyleProp, ViewStyle } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { EMOJI_MAPPER } from './EMOJI_MAPPER';
import { GRADIENT_COLORS, GRADIENT_CONST } from './planGradients';
import { commonStyle, DEFAULT_EMOJI_SIZE } from './TpCommonPageStyles';

interface TpEmojiIconProps {
  size?: number;
  /** The priority of a plan. */
  emojiType?: number;
  /** Of a picture that stands in place of the plan's own. */
  url?: string;
  style?: StyleProp<ViewStyle>;
}

/** What one knows a plan by. */
export const TpEmojiIcon = ({ size = DEFAULT_EMOJI_SIZE, emojiType = 0, url, style }: TpEmojiIconProps) => {
  const source = url || EMOJI_MAPPER[emojiType];
  return (
    <Gradient
      colors={GRADIENT_COLORS.CARD_COLORS}
      end={GRADIENT_CONST.XY_109}
      start={GRADIENT_CONST.XY_030}
      style={[commonStyle.centred, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {source !== undefined && (
        <KitImage resizeMode="contain" source={source} style={{ width: size * 0.7, height: size * 0.7 }} />
      )}
    </Gradient>
  );
};
