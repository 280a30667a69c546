/*
 * Shows a tick or a picture beside a text and, if asked, an info mark after the text's last line.
 * The mark's place depends on two measurements that arrive after the first layout: the width of
 * the box and the last line of the text. Each goes into state, and `getLineViewAppropriateStyle`
 * turns the pair into styles on the next render. Until both are there, the text stands without the
 * mark.
 */
import Check from 'lucide-react-native/icons/check';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useState } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import type { LastLine } from '@tavreno/common/ui/text/measuredTextProps';
import { MeasuredText } from '@tavreno/common/ui/text/MeasuredText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { getLineViewAppropriateStyle } from './getLineViewAppropriateStyle';

interface TpTickItemProps {
  title?: string;
  /** The address of a picture in place of the tick. */
  icon?: string;
  /**
   * Colours the tick, or the picture unless `useDefaultImgColor` is set. The text and the info
   * mark don't follow it.
   */
  tintColor?: string;
  /** The picture keeps its own colours. */
  useDefaultImgColor?: boolean;
  /** A mark after the text, for who wants to know more. */
  isInfoIcon?: boolean;
  onInfoClick?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  imgStyle?: StyleProp<ImageStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
}

/** Something that a plan brings. */
export const TpTickItem = ({
  title = '',
  icon,
  tintColor = COLORS.white,
  useDefaultImgColor = false,
  isInfoIcon = false,
  onInfoClick,
  style,
  titleStyle,
  imgStyle,
  iconWrapperStyle,
}: TpTickItemProps) => {
  const [line, setLine] = useState<LastLine>();
  // Only the width is kept. Room made for a mark below the text changes the height, which lays the
  // box out again with the same width, so the result settles.
  const [box, setBox] = useState<{ width: number }>();
  const { lineStyle, lineViewStytle, imgWrapperStyle } = getLineViewAppropriateStyle(line, box, isInfoIcon);
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.tick, iconWrapperStyle]}>
        {icon ? (
          <KitImage
            resizeMode="contain"
            source={icon}
            style={[styles.picture, imgStyle]}
            tintColor={useDefaultImgColor ? undefined : tintColor}
          />
        ) : (
          <Check color={tintColor} size={14} />
        )}
      </View>
      <View
        onLayout={({ nativeEvent }) => setBox({ width: nativeEvent.layout.width })}
        style={[styles.text, isInfoIcon && styles.wide, lineViewStytle]}
      >
        <MeasuredText look={[styles.title, titleStyle]} onLastLine={setLine}>
          {title}
        </MeasuredText>
        {isInfoIcon && imgWrapperStyle.position && (
          <PressArea
            accessibilityLabel={`About: ${title}`}
            hitSlop={10}
            onPress={onInfoClick}
            style={[imgWrapperStyle, lineStyle]}
          >
            <CircleAlert color={COLORS.white} size={line?.height} />
          </PressArea>
        )}
      </View>
    </View>
  );
};

/**
 * `tick` is as high as the title's line, which centres it on the first line of a longer text.
 * `wide` makes the box fill the row, so the free space after the last line can be measured.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  tick: { width: 16, height: 18, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 16, height: 16 },
  text: { flexShrink: 1 },
  wide: { flex: 1 },
  title: { ...SubTitles.s14_400, lineHeight: 18, color: COLORS.white },
});
