/*
 * Shows the options of one filter as toggles and works out the next choice when one is pressed. It
 * doesn't hold the choice: `press` derives new keys from `selectedIds` and sends them out through
 * `onChange`, and the toggles change once the caller passes them back. The only state here is
 * whether a long list is expanded.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { FilterKey, FilterOption } from '../filterDefinitions';
import type { FilterChange } from '../handlerCombinedFilterState';
import { renderShowMoreButton } from './renderShowMoreButton';
import { Toggle, type ToggleProps } from './Toggle';

export interface GroupProps extends Pick<
  ToggleProps,
  'type' | 'mode' | 'isDark' | 'iconPosition' | 'disabled'
> {
  /** The filter that it changes. */
  name: string;
  /** What is chosen, for a screen reader. */
  label?: string;
  /**
   * The keys must differ from each other: they tell React the toggles apart and also stand for the
   * choice.
   */
  value: readonly FilterOption[];
  selectedIds?: readonly FilterKey[];
  onChange: (change: FilterChange) => void;
  /** So many options are there at first; 0 for all. */
  visibleLimit?: number;
  renderIcon?: (option: FilterOption, isChosen: boolean) => ReactNode;
  toggleStyle?: StyleProp<ViewStyle>;
  toggleTextStyle?: StyleProp<TextStyle>;
}

/** The options of a filter. One of a "radio" group takes the place of another, and a second press takes it back. */
export const Group = ({
  name,
  label,
  value,
  selectedIds = [],
  onChange,
  type = 'checkbox',
  mode = 'tag',
  visibleLimit = 0,
  renderIcon,
  isDark,
  iconPosition,
  disabled,
  toggleStyle,
  toggleTextStyle,
}: GroupProps) => {
  const [isExpanded, setExpanded] = useState(false);
  // A list just as long as the limit needs no button. With a limit of 6, six options are all
  // shown; seven give six and the button.
  const isCut = visibleLimit > 0 && value.length > visibleLimit;
  // A chosen option that is cut off stays in `selectedIds`, even though nobody sees it.
  const shown = isCut && !isExpanded ? value.slice(0, visibleLimit) : value;

  const press = (key: FilterKey, index: number): void => {
    // For checkboxes with [1, 2] chosen, pressing 2 gives [1] and pressing 3 gives [1, 2, 3]. For
    // a radio group with [1], pressing 2 gives [2] and pressing 1 gives [].
    const others = type === 'radio' ? [] : selectedIds.filter((id) => id !== key);
    const chosen = selectedIds.includes(key) ? others : [...others, key];
    // `shown` starts where `value` starts, so `index` fits the full list too.
    onChange({ name, selectedIds: chosen, value, index });
  };

  return (
    <View>
      <View
        aria-label={label}
        role={type === 'radio' ? 'radiogroup' : 'group'}
        style={mode === 'tag' && styles.tags}
      >
        {shown.map((option, index) => {
          const isChosen = selectedIds.includes(option.key);
          return (
            <Toggle
              key={String(option.key)}
              disabled={disabled}
              icon={renderIcon?.(option, isChosen)}
              iconPosition={iconPosition}
              isChosen={isChosen}
              isDark={isDark}
              label={option.label.trim()}
              mode={mode}
              onPress={() => press(option.key, index)}
              style={toggleStyle}
              testID={`${name}_${String(option.key)}`}
              textStyle={toggleTextStyle}
              type={type}
            />
          );
        })}
      </View>
      {isCut &&
        renderShowMoreButton(
          isExpanded ? 'Show less' : 'Show more',
          () => setExpanded(!isExpanded),
          isExpanded,
          0,
        )}
    </View>
  );
};

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
