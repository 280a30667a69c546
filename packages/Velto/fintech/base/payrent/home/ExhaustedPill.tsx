/*
 * Wraps the tile of a used-up category so that a press shakes it sideways and reports the category
 * to the caller. The movement lives in a shared value, so a shake needs no new render.
 */
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { CategoryOption } from '../state/pocTypes';
import { OptionTile } from './OptionTile';
import { optionListTestIds } from './paymentOptionTestIds';
import { PopIn } from './PopIn';

const TILE_DELAY = 100;
const SHAKES = 5;

interface ExhaustedPillProps {
  item: CategoryOption;
  onExhaustedCategoryClick: (item: CategoryOption) => void;
}

/** A category that is used up for this month: it shakes its head. */
export const ExhaustedPill = ({ item, onExhaustedCategoryClick }: ExhaustedPillProps) => {
  const offset = useSharedValue(0);
  const look = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const shake = (): void => {
    const once = withSequence(withTiming(-5, { duration: 20 }), withTiming(5, { duration: 50 }));
    // The last step brings the tile back to 0; without it the tile would come to rest beside its
    // place.
    offset.set(withSequence(withRepeat(once, SHAKES, true), withTiming(0, { duration: 20 })));
    // Runs at once, while the tile is still shaking.
    onExhaustedCategoryClick(item);
  };
  return (
    <PopIn delay={TILE_DELAY}>
      <Animated.View style={look}>
        <OptionTile
          isExhausted
          onPress={shake}
          option={item}
          testID={optionListTestIds.OPTION_LIST_SELECTED_ITEM(item.id)}
        />
      </Animated.View>
    </PopIn>
  );
};
