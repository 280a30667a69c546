/*
 * Defines the answers of the insights form and the rules that make them complete. insightValidator
 * runs every rule of a configuration over the same values and returns one overall verdict and an
 * error text per field, empty where there is nothing to say.
 */
import { isValidPhone } from '@tavreno/common/shared/validation/isValidPhone';
import type { FoundPlace } from '../../shared/places/placesRoutes';

/** What somebody wants insights about. */
export interface InsightsForm {
  propertyType: string;
  /** The service. */
  lookingTo: string;
  /**
   * Starts as an empty object. The `uuid` decides whether a place has been chosen, so a name alone
   * isn't enough.
   */
  city: FoundPlace;
  locality: FoundPlace;
  phone: string;
  countryCodeConfig: { country_code: string };
}

interface Check {
  isValid: boolean;
  error: string;
}

type Config<Values> = Readonly<
  Record<string, { validate(values: Values, field: string, config: Config<Values>): Check | undefined }>
>;

/** Looks at every field. One without a verdict isn't right. */
export const insightValidator = <Values, Fields extends Config<Values>>(values: Values, config: Fields) => {
  // No rule stops the others, so every field gets its entry. A rule that returns undefined makes
  // the form invalid but leaves its error empty.
  const checks = Object.entries(config).map(
    ([field, { validate }]) => [field, validate(values, field, config)] as const,
  );
  return {
    isValid: checks.every(([, check]) => check?.isValid === true),
    errors: Object.fromEntries(checks.map(([field, check]) => [field, check?.error ?? ''])) as Record<
      keyof Fields,
      string
    >,
  };
};

const rule = (isRight: (values: InsightsForm) => boolean, error: string) => ({
  validate: (values: InsightsForm): Check =>
    isRight(values) ? { isValid: true, error: '' } : { isValid: false, error },
});

/**
 * The keys name the fields in the returned errors, and each rule sees the whole form: the phone is
 * judged together with its country code.
 */
export const insightValidationConfig = {
  propertyType: rule(({ propertyType }) => propertyType !== '', 'Choose a kind of property'),
  lookingTo: rule(({ lookingTo }) => lookingTo !== '', 'Choose what you want to do'),
  city: rule(({ city }) => Boolean(city.uuid), 'Choose a city'),
  locality: rule(({ locality }) => Boolean(locality.uuid), 'Choose a locality'),
  phone: rule(
    ({ phone, countryCodeConfig }) => isValidPhone(phone, countryCodeConfig.country_code),
    'Enter a valid phone number',
  ),
};
