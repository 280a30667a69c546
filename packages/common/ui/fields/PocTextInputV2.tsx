import type { ControlledFieldProps } from './AnimatedInputField';
import { FIELD_PROFILES } from './core/fieldProfiles';
import { scaledPickerLook } from './countries/scaledPickerLook';
import { scaledLook } from './parts/scaledLook';
import { ValidatedField } from './ValidatedField';

/** The dark field of the newer pay-rent forms, whose sizes follow the window's width. */
export const PocTextInputV2 = (props: ControlledFieldProps) => (
  <ValidatedField
    {...props}
    look={scaledLook}
    pickerLook={scaledPickerLook}
    profile={FIELD_PROFILES.controlled}
  />
);
