/*
 * Draws a percentage as a full ring with a text in its middle. The coloured circle repeats the one
 * behind it and is shortened by a dash offset, then turned by a quarter, because a circle’s stroke
 * starts at the right and not at the top.
 */
import { View } from 'react-native';
import Svg, { Circle, Text, type FontWeight } from 'react-native-svg';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

interface ProgressCircleProps {
  size: number;
  strokeWidth: number;
  /** From 0 to 100. */
  progressPercent: number;
  /** In its middle. */
  text?: string;
  bgColor?: string;
  pgColor?: string;
  /**
   * A number as a string; its leading digits also place the text, where 10 puts the baseline 4
   * below the middle.
   */
  textSize?: string;
  textWeight?: FontWeight;
  textColor?: string;
}

/** How far something has come, as a ring that fills from the top. */
export const ProgressCircle = ({
  size,
  strokeWidth,
  progressPercent,
  text = '',
  bgColor = COLORS.paleGrey7,
  pgColor = '#3b5998',
  textSize = '10',
  textWeight = 'bold',
  textColor = COLORS.black2,
}: ProgressCircleProps) => {
  const middle = size / 2;
  // Half the stroke lies outside the radius, so this keeps the ring within its square: size 100
  // and stroke 10 give 45.
  const radius = (size - strokeWidth) / 2;
  // For a radius of 45 this is about 282.7; at 25 percent the offset is 212.1 and 70.7 is drawn.
  const length = 2 * Math.PI * radius;
  const ring = { cx: middle, cy: middle, r: radius, strokeWidth, fill: 'none' } as const;
  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(progressPercent)}
      accessible
    >
      <Svg height={size} width={size}>
        <Circle {...ring} stroke={bgColor} />
        {/* Its round ends would show a dot where there is nothing. */}
        {progressPercent > 0 && (
          <Circle
            {...ring}
            stroke={pgColor}
            strokeDasharray={[length, length]}
            strokeDashoffset={(length * (100 - progressPercent)) / 100}
            strokeLinecap="round"
            transform={`rotate(-90 ${middle} ${middle})`}
          />
        )}
        <Text
          fill={textColor}
          fontFamily={FONTS.appFont}
          fontSize={textSize}
          fontWeight={textWeight}
          textAnchor="middle"
          x={middle}
          y={middle + (Number.parseInt(textSize, 10) / 2 - 1)}
        >
          {text}
        </Text>
      </Svg>
    </View>
  );
};
