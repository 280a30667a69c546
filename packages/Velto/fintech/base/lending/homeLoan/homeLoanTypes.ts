export interface LoanDetails {
  /** What the home costs, in rupees. */
  readonly loanAmount: number | null;
  readonly pinCode: number | null;
  readonly city: string | null;
  /** "Yes" or "No": whether the person has found a home already. */
  readonly propertyIdentified: string | null;
  readonly isDataValid: boolean;
}

export interface PersonalDetails {
  readonly name: string;
  readonly age: string;
  readonly email: string;
  readonly gender: string;
  /** A non-resident Indian. */
  readonly isNri: boolean;
  readonly isDataValid: boolean;
}

/** Amounts as they were typed, with their commas. */
export interface ProfessionalDetails {
  readonly professionType: string;
  readonly monthlyIncome: string;
  readonly existingEmi?: string;
  readonly currentCompany: string;
  readonly isDataValid: boolean;
}

/** The back end's record. Its other fields pass through. */
export interface BankOffer {
  readonly bank_id?: unknown;
  readonly is_default_bank?: unknown;
  isSelected?: boolean;
  readonly [field: string]: unknown;
}

export interface FormCards {
  readonly homeLoanStep1: LoanDetails;
  readonly homeLoanStep2: PersonalDetails;
  readonly homeLoanStep3: ProfessionalDetails;
}

export type FormCard = keyof FormCards;

/** The fields of the cards that are chosen from a list. */
export interface ListChoices {
  readonly homeLoanStep1: 'city' | 'propertyIdentified';
  readonly homeLoanStep2: 'gender';
  readonly homeLoanStep3: 'professionType';
}
