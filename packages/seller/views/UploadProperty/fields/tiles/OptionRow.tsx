/*
 * Lays options out in a horizontal scroller that spans the window, inside the title and error of
 * OptionsField. The caller supplies the keys, the test for being chosen and the drawing of each
 * option. As the options are laid out, the row scrolls once to a chosen one that reaches past the
 * right edge.
 */
import { useRef, type ReactElement } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { OptionsField, type OptionsFieldProps } from './OptionsField';

export interface OptionRowStyles extends OptionsFieldProps {
  contentContainerStyle?: StyleProp<ViewStyle>;
}

interface OptionRowProps<Option> extends OptionRowStyles {
  options: readonly Option[];
  /**
   * Has to be unique within the row: it is the React key and also marks the option as already
   * placed.
   */
  keyOf: (option: Option, index: number) => string;
  isChosen: (option: Option) => boolean;
  renderOption: (option: Option, isChosen: boolean) => ReactElement;
}

const INSET = 20;

/** Options side by side. They scroll to both edges of the window: whoever places the row gives it no room there. */
export const OptionRow = <Option,>({
  options,
  keyOf,
  isChosen,
  renderOption,
  contentContainerStyle,
  titleStyle,
  ...rest
}: OptionRowProps<Option>) => {
  const scroller = useRef<ScrollView>(null);
  const places = useRef(new Set<string>());

  /** What was chosen earlier has to be in sight. */
  const showChosen = (key: string, option: Option, { x, width }: LayoutRectangle): void => {
    // Layout events come again when sizes change. Only the first one for a key counts, so a later
    // choice or resize never moves the row under the finger.
    if (places.current.has(key)) return;
    places.current.add(key);
    // `x` is measured inside the scrolled content and already includes the left inset. In a window
    // 360 wide, an option at x 400 with width 100 ends at 500, so the row scrolls to 500 + 20 -
    // 360 = 160 and the option ends 20 short of the edge.
    if (isChosen(option) && x + width > WINDOW_WIDTH) {
      scroller.current?.scrollTo({ x: x + width + INSET - WINDOW_WIDTH, animated: false });
    }
  };

  return (
    <OptionsField {...rest} errorStyle={styles.beside} titleStyle={[styles.beside, titleStyle]}>
      <ScrollView
        ref={scroller}
        contentContainerStyle={[styles.row, contentContainerStyle]}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
      >
        {options.map((option, index) => {
          const key = keyOf(option, index);
          return (
            <View key={key} onLayout={({ nativeEvent }) => showChosen(key, option, nativeEvent.layout)}>
              {renderOption(option, isChosen(option))}
            </View>
          );
        })}
      </ScrollView>
    </OptionsField>
  );
};

/**
 * The scroller itself has no side margin, so title and error get INSET on their own to line up
 * with the first option.
 */
const styles = StyleSheet.create({
  beside: { marginHorizontal: INSET },
  scroller: { flexGrow: 0 },
  row: { columnGap: 15, paddingHorizontal: INSET, paddingBottom: 4 },
});
