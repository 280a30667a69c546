/*
 * Defines small interface parts and gathers them in genericComponents, keyed by the names that the
 * gallery shows. The parts defined here can be rendered without props, since each prop has a
 * default. NavigateTo also needs a navigator around it, as its press opens MODAL_DEV_SCREEN.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Plus from 'lucide-react-native/icons/plus';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Dragger } from '@tavreno/common/ui/sheets/Dragger';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Size } from '@tavreno/common/ui/theme/tokens/Size';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';

interface TextDividerProps {
  containerStyle?: StyleProp<ViewStyle>;
  color?: string;
  /**
   * The diameter. The radius is half of it, so the dot stays round; above 16 it outgrows its box
   * unless containerStyle enlarges that.
   */
  size?: number;
}

/** The dot between two words. */
const TextDivider = ({
  containerStyle,
  color = Generic.bgMedImpact,
  size = Size.size_4,
}: TextDividerProps) => (
  <View style={[styles.box, containerStyle]}>
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
  </View>
);

const Add = () => <Plus color={Generic.white100} size={Size.size_16} />;

interface StepperProps {
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Shown as it is after the rupee sign, so the caller puts in the separators, as in 5,000.
   */
  text?: string;
  /**
   * Runs from left to right, in the order given.
   */
  gradientColors?: readonly string[];
  onPress?: () => void;
}

/** Adds an amount. */
const Stepper = ({
  containerStyle,
  text = '5,000',
  gradientColors = [Generic.bgHighImpact, Generic.white10],
  onPress = EMPTY_STATE.METHOD,
}: StepperProps) => (
  <PressArea onPress={onPress}>
    <Gradient
      colors={gradientColors}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={[styles.stepper, containerStyle]}
    >
      <Add />
      <RoleText kind="note">{`${SYMBOLS.RUPEE_SYMBOL} ${text}`}</RoleText>
    </Gradient>
  </PressArea>
);

/**
 * The icon points right by itself and turns clockwise, so 90 degrees points it down and 270 up.
 */
const TURNS = { right: '0deg', left: '180deg', up: '270deg', down: '90deg' } as const;

interface ChevronProps {
  type?: 'transparent' | 'withBackground';
  direction?: keyof typeof TURNS;
}

/**
 * The whole box turns, background included. That doesn't show, as the filled box is a circle: 16
 * wide with a radius of 8.
 */
export const Chevron = ({ type = 'transparent', direction = 'right' }: ChevronProps) => (
  <View
    style={[
      styles.box,
      type === 'withBackground' && styles.filled,
      { transform: [{ rotate: TURNS[direction] }] },
    ]}
    testID="chevron"
  >
    <ChevronRight color={Generic.white100} size={Size.size_16} />
  </View>
);

const NavigateTo = () => {
  const navigation = useSuiteNavigation();
  return (
    <PressArea hitSlop={12} onPress={() => navigation.navigate('MODAL_DEV_SCREEN')} testID="openModalDev">
      <RoleText>Open Modal</RoleText>
    </PressArea>
  );
};

/** By the names that the gallery shows. */
export const genericComponents = { Dragger, TextDivider, Add, Stepper, Chevron, NavigateTo };

/**
 * The stepper's radius is half its height, 12 of 24, which gives it round ends; change both
 * together.
 */
const styles = StyleSheet.create({
  box: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
  filled: { borderRadius: 8, backgroundColor: Generic.white20 },
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Size.size_4,
    height: 24,
    paddingHorizontal: Size.size_8,
    borderRadius: 12,
  },
});
