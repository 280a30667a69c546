/*
 * Checks the three cards of the home loan form and turns typed amounts into numbers. Each find
 * function lists a message or a falsy value for each field it checks, and faultsOf keeps the
 * messages only, so an empty result means a complete card. The cards show these faults, and
 * isFaultless turns them into the flag they save. The functions read nothing but their arguments
 * and fixed texts.
 */
import { removeCommas } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { isValidEmail } from '@tavreno/common/shared/validation/isValidEmail';
import { letters } from '@tavreno/common/shared/validation/ValidationUtils';
import { HIStrings } from '../services/HIStrings';
import type { LoanDetails, PersonalDetails, ProfessionalDetails } from './homeLoanTypes';

/** What is wrong with each field that has a fault. */
export type Faults<Card> = { readonly [Field in keyof Card]?: string };

const LEAST_AMOUNT = 100_000;
/**
 * Both ages are allowed themselves.
 */
const [YOUNGEST, OLDEST] = [18, 65];

/**
 * The shown texts double as stored values, and isEmployed compares with the same texts.
 */
export const PROFESSIONS = [
  texts.salaried,
  texts.selfEmployed,
  texts.retired,
  texts.homeMaker,
] as const satisfies readonly string[];

const EMPLOYED: ReadonlySet<string> = new Set([texts.salaried, texts.selfEmployed]);

/** Only they have a company to name. */
export const isEmployed = (professionType: string): boolean => EMPLOYED.has(professionType);

/** A typed amount in rupees. Nothing, when there is none. */
export const amountOf = (typed: string): number | null => {
  // '50,00,000' becomes 5000000 and '12.' becomes 12, so a point typed last does no harm. An empty
  // text, a minus sign or letters give null, which keeps a missing amount apart from 0.
  const digits = removeCommas(typed).trim();
  return /^\d+(\.\d*)?$/.test(digits) ? Number(digits) : null;
};

type Checks = Readonly<Record<string, string | false | null>>;

/**
 * Drops the fields without a fault altogether. isFaultless counts keys, so a key left with false
 * would make a good card look faulty.
 */
const faultsOf = <Card>(checks: Checks): Faults<Card> =>
  Object.fromEntries(Object.entries(checks).filter(([, fault]) => fault)) as Faults<Card>;

/**
 * null is tested first, since it would otherwise be compared as 0 and reported as too small
 * instead of missing.
 */
const amountFault = (amount: number | null): string | false => {
  if (amount === null) return texts.enterValidPropertyAmount;
  return amount < LEAST_AMOUNT && texts.propertyAmountCannotBeLess;
};

export const findLoanFaults = (card: Omit<LoanDetails, 'isDataValid'>): Faults<LoanDetails> =>
  faultsOf({
    loanAmount: amountFault(card.loanAmount),
    city: !card.city?.trim() && texts.oopsForgotCity,
    propertyIdentified: !card.propertyIdentified && texts.pleaseMentionPropertyAlreadySelected,
    pinCode:
      card.pinCode !== null && !/^[1-9]\d{5}$/.test(String(card.pinCode)) && HIStrings.ENTER_VALID_PINCODE,
  });

/**
 * Only the emptiness test trims; the letters are tested on the name as given, so the caller trims
 * beforehand.
 */
const nameFault = (name: string): string | false => {
  if (!name.trim()) return texts.oopsForgotName;
  return !letters.test(name) && HIStrings.SPECIAL_CHARACTER_NOT_ALLOWED;
};

/**
 * Takes digits only, so '', '-1' and '3.5' count as no valid age and never reach the range check.
 */
const ageFault = (typed: string): string | false => {
  if (!/^\d+$/.test(typed)) return texts.enterValidAge;
  const age = Number(typed);
  return (age < YOUNGEST || age > OLDEST) && texts.selectAgeBet;
};

/**
 * The email is optional: an empty one passes, a filled one must be valid.
 */
export const findPersonalFaults = (card: Omit<PersonalDetails, 'isDataValid'>): Faults<PersonalDetails> =>
  faultsOf({
    name: nameFault(card.name),
    age: ageFault(card.age),
    gender: !card.gender && texts.selectAGender,
    email: card.email !== '' && !isValidEmail(card.email) && texts.emailDoesntSeemRight,
  });

/**
 * The two amounts differ: an income of 0 is a fault just like a missing one, while existingEmi may
 * be empty or 0 and fails only when its text is no amount. A company is required of the employed
 * alone, so a hidden field cannot block the card.
 */
export const findProfessionalFaults = (
  card: Omit<ProfessionalDetails, 'isDataValid'>,
): Faults<ProfessionalDetails> =>
  faultsOf({
    professionType: !card.professionType && texts.selectAProfession,
    monthlyIncome: !amountOf(card.monthlyIncome) && texts.enterMonthlyIncome,
    existingEmi:
      Boolean(card.existingEmi) &&
      amountOf(card.existingEmi ?? '') === null &&
      texts.enterValidPropertyAmount,
    currentCompany: isEmployed(card.professionType) && !card.currentCompany.trim() && texts.enterCompanyName,
  });

export const isFaultless = (faults: object): boolean => Object.keys(faults).length === 0;
