export type FieldChecks<Values> = {
  readonly [Field in keyof Values]?: {
    validate(value: Values[Field]): unknown;
    /** What the field says when it is refused. */
    error: string;
  };
};

/** Checks every field. One whose check fails is refused. */
export const validateByConfig = async <Values extends object>(
  values: Values,
  checks: FieldChecks<Values> = {},
): Promise<{ isValid: boolean; errors: Partial<Record<keyof Values, string>> }> => {
  const errors: Partial<Record<keyof Values, string>> = {};
  for (const field of Object.keys(checks) as (keyof Values)[]) {
    const check = checks[field];
    try {
      if (!check || (await check.validate(values[field]))) continue;
    } catch {
      // Refused, like a wrong value.
    }
    errors[field] = check?.error;
  }
  return { isValid: Object.keys(errors).length === 0, errors };
};
