import type { Ref } from 'react';
import type { FieldControl } from './core/FieldControl';
import { FIELD_PROFILES } from './core/fieldProfiles';
import type { FieldProps } from './core/fieldProps';
import type { FIELD_RULES } from './core/fieldRules';
import { PICKER_LOOKS } from './countries/pickerLook';
import { FIELD_LOOKS } from './parts/fieldLook';
import { ValidatedField } from './ValidatedField';

/** `value` is the text: what the caller doesn't keep isn't shown. A phone number begins with its dial code. */
export interface ControlledFieldProps extends FieldProps<keyof typeof FIELD_RULES.dark> {
  ref?: Ref<FieldControl>;
}

/** The dark field of the pay-rent forms. */
export const AnimatedInputField = (props: ControlledFieldProps) => (
  <ValidatedField
    {...props}
    look={FIELD_LOOKS.dark}
    pickerLook={PICKER_LOOKS.dark}
    profile={FIELD_PROFILES.controlled}
  />
);
