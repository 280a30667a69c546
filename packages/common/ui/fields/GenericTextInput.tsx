import type { Ref } from 'react';
import type { FieldControl } from './core/FieldControl';
import { FIELD_PROFILES } from './core/fieldProfiles';
import type { FieldProps } from './core/fieldProps';
import type { FIELD_RULES } from './core/fieldRules';
import { ValidatedField } from './ValidatedField';

export interface GenericTextInputProps extends FieldProps<keyof typeof FIELD_RULES.suite> {
  ref?: Ref<FieldControl>;
}

/** The suite's text field. It reports a focus a second late, when the keyboard has opened. */
export const GenericTextInput = (props: GenericTextInputProps) => (
  <ValidatedField {...props} profile={FIELD_PROFILES.suite} />
);
