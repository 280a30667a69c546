/*
 * Lays out a row that looks like a text input but only reports presses: a small label on top, an
 * optional slot at each side of the pressable value, and the error below. It keeps no value of its
 * own. A press calls `onPress`, and the parent passes the new value or error back in as props. The
 * slots stand outside the press area, so pressing them doesn't fire `onPress`.
 */
import { Children, isValidElement, type FunctionComponent, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FieldError } from './FieldError';

interface SlotProps {
  children: ReactNode | (() => ReactNode);
}

/**
 * A function child is called only when its slot renders, so its content isn't built if the slot is
 * never placed.
 */
const drawn = (content: SlotProps['children']): ReactNode =>
  typeof content === 'function' ? content() : content;

/** Stand beside the value, on its line, and take their own presses. */
const LeftView = ({ children }: SlotProps) => drawn(children);
const RightView = ({ children }: SlotProps) => drawn(children);

interface PressableFloatingFieldProps {
  /** The field’s name: it stands in the value’s place, and over it once there is one. */
  placeholder: string;
  value?: string;
  /**
   * An empty text counts as no error and leaves the line in its usual colour.
   */
  error?: string;
  onPress: () => void;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** A `LeftView` and a `RightView`, of this component. */
  children?: ReactNode;
}

/** Looks like a line to type in. Its value is chosen elsewhere. */
export const PressableFloatingField = ({
  placeholder,
  value = '',
  error = '',
  onPress,
  isDisabled = false,
  style,
  testID,
  children,
}: PressableFloatingFieldProps) => {
  const { danger, line } = useRoles();
  // Finds a slot by comparing component types, so one inside a fragment or a wrapper component
  // isn't found. The first match wins, and children of another type aren't drawn.
  const slot = (View: FunctionComponent<SlotProps>): ReactNode =>
    Children.toArray(children).find((child) => isValidElement(child) && child.type === View);
  // Without a value the upper label turns transparent but keeps its height, so the row doesn't
  // jump when a value arrives. It is hidden from screen readers because the press area already
  // speaks the placeholder.
  return (
    <View style={style}>
      <RoleText aria-hidden kind="note" numberOfLines={1} style={!value && styles.hidden} tone="quiet">
        {placeholder}
      </RoleText>
      <View style={[styles.field, { borderBottomColor: error ? danger : line }]}>
        {slot(LeftView)}
        <PressArea
          accessibilityLabel={value ? `${placeholder}: ${value}` : placeholder}
          accessibilityState={{ disabled: isDisabled }}
          disabled={isDisabled}
          onPress={onPress}
          style={styles.centre}
          testID={testID}
        >
          <RoleText numberOfLines={1} style={styles.value} tone={value ? 'text' : 'quiet'}>
            {value || placeholder}
          </RoleText>
        </PressArea>
        {slot(RightView)}
      </View>
      <FieldError error={error} />
    </View>
  );
};

// The slots must be these same functions, as the type comparison above relies on their identity.
PressableFloatingField.LeftView = LeftView;
PressableFloatingField.RightView = RightView;

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  field: { flexDirection: 'row', alignItems: 'center', height: 40, borderBottomWidth: 1 },
  centre: { flex: 1, height: '100%', justifyContent: 'center' },
  value: { fontSize: 15 },
});
