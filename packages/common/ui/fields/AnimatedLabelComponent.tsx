import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { PartIds } from './core/partIds';
import { FieldLabel } from './parts/FieldLabel';
import { FIELD_LOOKS } from './parts/fieldLook';
import { labelColors } from './parts/labelColors';

export interface AnimatedLabelProps {
  focused: boolean;
  valid: boolean;
  isEmpty: boolean;
  darkMode: boolean;
  isFieldMandatory: boolean;
  /** Of a label above a text, in the light look. */
  placeholderColor: string;
  /** How much higher than usual the label is raised. */
  heightDiff: number;
  /** How much higher than usual it rests. */
  interpolateFirstValue: number;
  getResourceId: PartIds;
  placeholder?: string;
  accentColor?: string;
  underlineColor?: string;
  changeColorToGreen?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
}

/** The floating label and the line of a text field, for whoever draws a field of their own. */
export const AnimatedLabelComponent = ({
  darkMode,
  isFieldMandatory,
  heightDiff,
  interpolateFirstValue,
  getResourceId,
  placeholder = '',
  labelStyle,
  labelContainerStyle,
  ...state
}: AnimatedLabelProps) => {
  const look = darkMode ? FIELD_LOOKS.dark : FIELD_LOOKS.light;
  return (
    <FieldLabel
      {...getResourceId('placeholder')}
      look={look}
      colors={labelColors(look, state, true)}
      text={placeholder}
      isRaised={state.focused || !state.isEmpty}
      isMandatory={isFieldMandatory}
      heightDiff={heightDiff}
      restingOffset={interpolateFirstValue}
      labelStyle={labelStyle}
      labelContainerStyle={labelContainerStyle}
    />
  );
};
