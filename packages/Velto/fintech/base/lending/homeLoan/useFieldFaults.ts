import { useRef } from 'react';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';

/** Lets the text fields of a card say what is wrong with them. */
export const useFieldFaults = <Name extends string>(faults: { readonly [Field in Name]?: string }) => {
  const fields = useRef(new Map<string, FieldControl>());
  const showFault = (name: Name): void => {
    const fault = faults[name];
    if (fault) fields.current.get(name)?.showError(fault);
  };
  return {
    showFaults: (): void => fields.current.forEach((_field, name) => showFault(name as Name)),
    focus: (name: Name): void => fields.current.get(name)?.focus(),
    /** What makes a field one of them. An empty one isn't wrong before the card is left. */
    joinField: (name: Name, value: string) => ({
      ref: (field: FieldControl | null): void => {
        if (field) fields.current.set(name, field);
        else fields.current.delete(name);
      },
      ignoreValidation: true,
      onBlur: () => {
        if (value) showFault(name);
      },
      resourceId: `home_loan_${name}`,
      value,
    }),
  };
};
