import { useImperativeHandle, useRef, type Ref } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import { reportFault } from '@tavreno/common/frame/reports/nonFatalReports';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import type { DocumentField } from './uploadConfig';

/** Whether an answer looks as our settings want it. A pattern that can't be read is their fault, not the payer's. */
export const isAsConfigured = ({ fieldName, validation }: DocumentField, answer: string): boolean => {
  try {
    return new RegExp(validation).test(answer.trim());
  } catch (error) {
    reportFault(`The pattern for ${fieldName}`, error);
    return true;
  }
};

export interface DocumentFormFieldHandle {
  /** Marks the field, and tells whether its answer may be sent. */
  validateField: () => boolean;
}

interface DocumentFormFieldProps {
  ref?: Ref<DocumentFormFieldHandle>;
  formField: DocumentField;
  value?: string;
  onChangeText: (fieldName: string, text: string) => void;
}

/** A question that our settings add to the document. */
export const DocumentFormField = ({ ref, formField, value = '', onChangeText }: DocumentFormFieldProps) => {
  const { fieldName, placeholder, errorMessage, type } = formField;
  const field = useRef<FieldControl>(null);

  const validateField = (): boolean => {
    const isValid = isAsConfigured(formField, value);
    if (isValid) field.current?.hideError();
    else field.current?.showError(errorMessage);
    return isValid;
  };
  useImperativeHandle(ref, () => ({ validateField }));

  return (
    <PocTextInputV2
      ref={field}
      autoCapitalize="none"
      errorText={errorMessage}
      ignoreValidation
      keyboardType={type as KeyboardTypeOptions}
      onBlur={validateField}
      onChangeText={(text) => onChangeText(fieldName, text)}
      placeholder={placeholder}
      resourceId={fieldName}
      type="generic"
      value={value}
    />
  );
};
