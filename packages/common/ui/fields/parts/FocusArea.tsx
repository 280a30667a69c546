import type { PressAreaProps } from '../../buttons/PressArea';
import { PressArea } from '../../buttons/PressArea';
import type { FieldControl } from '../core/FieldControl';
import { keepsFocus } from './keepsFocus';

interface FocusAreaProps extends Omit<PressAreaProps, 'onPress'> {
  field: FieldControl;
}

/** A field as a whole: a press anywhere in it goes to its input. A screen reader finds the input itself. */
export const FocusArea = ({ field, ...rest }: FocusAreaProps) => (
  <PressArea
    {...keepsFocus}
    accessible={false}
    activeOpacity={1}
    onPress={field.focus}
    role="none"
    tabIndex={-1}
    {...rest}
  />
);
