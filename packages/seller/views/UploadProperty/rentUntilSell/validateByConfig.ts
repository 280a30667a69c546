import { depositError, isRentValid } from '../state/rentRules';
import { improvedValidateByConfig, type FieldRules, type ValidationResult } from '../state/validateByConfig';
import { uploadPropertyConstants as TEXTS } from '../state/uploadPropertyConstants';
import { TYPED_DEPOSIT } from '../state/uploadPropertyOptions';

export interface RentUntilSellAnswers {
  /** As it was typed. */
  monthRent: string;
  /** As the store keeps days. Empty until one is chosen. */
  availableFrom: string;
  /** In months of rent, or `TYPED_DEPOSIT`. */
  securityDeposit?: number;
  securityDepositInput: string;
}

interface Context {
  values: Partial<RentUntilSellAnswers>;
}

const RIGHT = { isValid: true, error: '' };
const judge = (isValid: boolean, error: string) => (isValid ? RIGHT : { isValid, error });

/** What a home needs to be let while it is for sale. */
export const RENT_UNTIL_SELL_VALIDATION_CONFIG: FieldRules<Context> = {
  monthRent: {
    score: 0,
    error: TEXTS.RENT_ERROR,
    validate: (rent, error) => judge(isRentValid(rent), error),
  },
  availableFrom: {
    score: 0,
    error: TEXTS.PLS_ENTER_DATE,
    validate: (date, error) => judge(Boolean(date), error),
  },
  securityDeposit: {
    score: 0,
    error: TEXTS.PLS_SELECT_VALID_SECURITY_DEPOSIT,
    validate: (months, error) => judge(typeof months === 'number', error),
  },
  securityDepositInput: {
    score: 0,
    error: '',
    validate: (deposit, _error, { values }) => {
      if (values.securityDeposit !== TYPED_DEPOSIT) return { ...RIGHT, disableScoreAddition: true };
      const error = depositError(deposit, values.monthRent);
      return judge(error === '', error);
    },
  },
};

/** Looks at every field by the rules for it, which see all the others. */
export const validateByConfig = (
  values: Partial<RentUntilSellAnswers>,
  config: FieldRules<Context> = {},
): ValidationResult => {
  const { isValid, errors } = improvedValidateByConfig(values, config, { values });
  return { isValid, errors };
};
