/*
 * A name field whose text is held by `useFilledName`, which takes the person and a name that may
 * be known already. What is typed goes straight to `keep`, and leaving the field tidies its end.
 */
import type { Ref } from 'react';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useFilledName, type NamedPerson } from './useFilledName';

interface NameInputProps {
  ref?: Ref<FieldControl>;
  /** Whose name it is. */
  component: NamedPerson;
  placeholder: string;
  /** A name that is known already. */
  autoFillName?: string;
  onSubmitEditing?: () => void;
  testID: string;
}

export const NameInput = ({
  ref,
  component,
  placeholder,
  autoFillName,
  onSubmitEditing,
  testID,
}: NameInputProps) => {
  const [name, keep] = useFilledName(component, autoFillName);
  return (
    <PocTextInputV2
      ref={ref}
      autoCapitalize="words"
      errorText={otherServicesStrings.specialCharNotAllowedInName}
      ignoreValidation={name === ''}
      onBlur={() => {
        // A space at the end has to survive while typing, since "Asha " comes before "Asha Rao".
        // It is therefore cut only when the field is left, and a name without one isn't written
        // again.
        if (name.endsWith(' ')) keep(name.trimEnd());
      }}
      onChangeText={keep}
      onSubmitEditing={onSubmitEditing}
      placeholder={placeholder}
      resourceId={testID}
      type="name"
      value={name}
    />
  );
};
