interface Checked {
  isValid: boolean;
  error: string;
  /** It is right, but earns nothing. */
  disableScoreAddition?: boolean;
}

export interface FieldRule<Context = object> {
  validate(value: unknown, error: string, context: Context): Checked;
  error: string;
  /** The points that the field is worth. */
  score: number;
}

export type FieldRules<Context = object> = Readonly<Record<string, FieldRule<Context>>>;

export interface ValidationResult {
  isValid: boolean;
  /** An empty text for each field that is right. */
  errors: Readonly<Record<string, string>>;
}

/** Looks at every field, and counts the points of those that are right. */
export const improvedValidateByConfig = <Context extends object>(
  values: object,
  config: FieldRules<Context>,
  context: Context & { score?: number },
): ValidationResult & { score: number } => {
  const checks = Object.entries(config).map(([field, { validate, error, score }]) => {
    const checked = validate((values as Record<string, unknown>)[field], error, context);
    return { field, ...checked, worth: checked.isValid && !checked.disableScoreAddition ? score : 0 };
  });
  return {
    isValid: checks.every(({ isValid }) => isValid),
    errors: Object.fromEntries(checks.map(({ field, isValid, error }) => [field, isValid ? '' : error])),
    score: checks.reduce((sum, { worth }) => sum + worth, context.score ?? 0),
  };
};
