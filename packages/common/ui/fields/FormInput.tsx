import type { Ref } from 'react';
import type { FieldControl } from './core/FieldControl';
import { FIELD_PROFILES } from './core/fieldProfiles';
import type { FieldProps } from './core/fieldProps';
import { FIELD_RULES } from './core/fieldRules';
import { ValidatedField } from './ValidatedField';

/** Which forms a field serves. Each knows its own rules and shapes typed text in its own way. */
type Build = 'form' | 'support' | 'payee' | 'developer';

export interface FormInputProps extends FieldProps<keyof typeof FIELD_RULES.payee> {
  build?: Build;
  ref?: Ref<FieldControl>;
}

/** The app's text field: a floating label over a line, with what its type needs around the text. */
export const FormInput = ({ build = 'form', ...props }: FormInputProps) => (
  <ValidatedField {...props} profile={FIELD_PROFILES[build]} />
);
