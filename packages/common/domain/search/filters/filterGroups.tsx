import { StyleSheet, View } from 'react-native';
import { WINDOW_WIDTH } from '../../../ui/theme/dimensions';
import { filterIcon } from './filterIcon';
import { filterLook } from './filterLook';
import { Group, type GroupProps } from './Group';
import { ToggleCheckIcon } from './ToggleCheckIcon';

interface MultiSelectProps extends GroupProps {
  /** Without it two chips fill the width of the window. */
  toggleWidth?: number;
  /** As wide as their texts. */
  flexibleWidth?: boolean;
}

/** Chips of one width with a box to tick, or chips as wide as their texts. */
export const FilterMultiSelectGroup = ({
  toggleWidth = (WINDOW_WIDTH - 45) / 2,
  flexibleWidth = false,
  ...rest
}: MultiSelectProps) =>
  flexibleWidth ? (
    <Group {...rest} mode="tag" />
  ) : (
    <Group
      {...rest}
      mode="tag"
      renderIcon={(_option, isChosen) => <ToggleCheckIcon mode="tag" value={isChosen} width={toggleWidth} />}
      toggleStyle={[styles.ticked, { width: toggleWidth }]}
    />
  );

const scale = WINDOW_WIDTH / 360;

/** Square chips with a picture over the text. */
export const FilterGroupWithIcon = (props: GroupProps) => (
  <View style={styles.squares}>
    <Group
      {...props}
      mode="tag"
      renderIcon={(option, isChosen) => {
        const { accent, chipText, chosenText } = filterLook(props.isDark);
        const color = isChosen ? (props.isDark ? chosenText : accent) : chipText;
        return filterIcon(option.icon, { color, size: 28 * scale });
      }}
      toggleStyle={[styles.square, { width: 100 * scale, height: 100 * scale }]}
      toggleTextStyle={{ fontSize: 12 * scale, lineHeight: 15 * scale, textAlign: 'center' }}
    />
  </View>
);

/** One of a list. */
export const FilterRadioGroup = (props: GroupProps) => <Group {...props} mode="row" type="radio" />;

const styles = StyleSheet.create({
  ticked: { justifyContent: 'flex-start', paddingHorizontal: 0, paddingRight: 8 },
  // Three of them are a little wider than a page's content.
  squares: { marginRight: -12 },
  square: { flexDirection: 'column', gap: 8, paddingHorizontal: 4, borderRadius: 2 },
});
