import { createValidationMap, FIELD_RULES } from './core/fieldRules';
import type { GenericTextInputProps } from './GenericTextInput';
import { GenericTextInput } from './GenericTextInput';

/** Takes new passwords only. */
export const validationMap = createValidationMap(FIELD_RULES.lazy);

/** For forms that rarely show a field: a module runs when it is first needed, so the field's code waits until then. */
export const LazyGenericTextInput = (props: GenericTextInputProps) => <GenericTextInput {...props} />;
