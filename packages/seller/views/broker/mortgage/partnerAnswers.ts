/*
 * Turns answers of unknown shape into the typed records that the mortgage state holds. Each reader
 * digs out its part of the answer, picks fields by name and changes snake case into the names used
 * here, so fields nobody listed don't get through. Empty words become undefined where a field is
 * optional, while list entries get plain defaults instead. The readers keep no state and don't
 * depend on one another's order.
 */
import { recordsIn, textsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { MORTGAGE_ONBOARDING_STATUS_MAP, type OnboardingStatus } from './mortgageConstants';

export interface SupportContact {
  readonly supportCategory: string;
  readonly contactNumber: string;
}

/** One of the broker’s team. */
export interface SubBrokerProfile {
  readonly id: string;
  /**
   * The key that joins the team with the assigned list; AssignedSubBroker carries the same id
   * under the same name.
   */
  readonly profileUUID: string;
  readonly name: string;
  readonly profileImageUri: string;
  /** The first of their numbers, to be read. */
  readonly phoneNumber: string;
  /**
   * The phone numbers just as they came, unchecked, so whoever uses them must test their shape
   * first.
   */
  readonly contactInfos: unknown;
}

/** One of the team who adds customers for the broker. */
export interface AssignedSubBroker {
  readonly customerCount: number;
  readonly profileUUID: string;
  readonly name: string;
  readonly phone: string;
  readonly partnerId: string;
}

/** How far a partner has come, and the renewal of their agreement. */
export interface PartnerStatus {
  /** Null for who has never begun to join. */
  readonly onboardingStatus: OnboardingStatus | null;
  /**
   * A number that the state later maps to a named step; it is not checked against known steps
   * here.
   */
  readonly onboardingSubStatusId?: number;
  readonly partnerId?: string;
  readonly renewedPartnerOnboardingStatusId?: number;
  readonly renewedPartnerOnboardingSubStatusId?: number;
  readonly renewedMortgagePartnerId?: string;
  readonly isAgreementSuccessScreenShown: boolean;
}

/**
 * Each field is optional, because an empty or missing word is told as undefined.
 */
type Told<Name extends string> = { readonly [Field in Name]?: string };

/** Of the account itself only the last digits are kept. */
export type BankDetails = Told<'bank_name' | 'account_holder_name' | 'account_ending'>;

export interface AgreementDetails {
  /** Times in milliseconds. */
  readonly start_date?: number;
  readonly end_date?: number;
  /** Where the signed paper lies. */
  readonly signed_agreement_url?: string;
}

export interface PartnerDetails {
  readonly agreementDetails: AgreementDetails;
  readonly bankDetails: BankDetails;
  readonly partnerDetails: Told<'name' | 'phone_number' | 'email'>;
  readonly professionalDetails: Told<'firm_name' | 'address' | 'city'>;
  readonly salesRepresenativeDetails: Told<'name' | 'phone_number'>;
  readonly signatoryDetails: Told<'name' | 'designation'>;
  /** The account that the partner wants their money to go to. */
  readonly newRequestedBankDetails: BankDetails;
  /** When they asked for it. */
  readonly bankUpdateDetails: { readonly requested_at?: number } | null;
}

/** Why a renewal or a change of the bank account was refused. */
export interface RejectionReason {
  /**
   * Tells the two kinds of remarks apart after they are put into one list, so that a screen can
   * ask for one kind.
   */
  readonly about: 'agreement' | 'bankAccount';
  readonly remark: string;
}

/**
 * Uses || and not ??, because an empty string must become undefined as well.
 */
const wordIn = (value: unknown): string | undefined => wordOf(value) || undefined;

/**
 * Every asked name becomes a key, with undefined where there was no word. The cast is needed
 * because Object.fromEntries forgets which keys it was given.
 */
const told = <Name extends string>(value: unknown, names: readonly Name[]): Told<Name> => {
  const fields = fieldsOf(value);
  return Object.fromEntries(names.map((name) => [name, wordIn(fields[name])])) as Told<Name>;
};

/**
 * The account number is not among the names given to told, so the whole number never enters the
 * result. From 50200012344321 only 4321 is kept. An empty number gives an empty slice, which
 * becomes undefined; one shorter than four characters would be kept whole.
 */
const readBank = (value: unknown): BankDetails => ({
  ...told(value, ['bank_name', 'account_holder_name']),
  account_ending: wordOf(fieldsOf(value).account_number).slice(-4) || undefined,
});

export const readPartnerDetails = (answer: unknown): PartnerDetails => {
  const data = fieldsOf(fieldsOf(answer).data);
  const agreement = fieldsOf(data.agreement_details);
  // Kept raw so that no update at all gives null, while an update without a readable time gives an
  // object whose requested_at is undefined.
  const update = data.bank_update_details;
  return {
    agreementDetails: {
      start_date: numberIn(agreement.start_date),
      end_date: numberIn(agreement.end_date),
      signed_agreement_url: wordIn(agreement.signed_agreement_url),
    },
    bankDetails: readBank(data.bank_details),
    partnerDetails: told(data.partner_details, ['name', 'phone_number', 'email']),
    professionalDetails: told(data.professional_details, ['firm_name', 'address', 'city']),
    salesRepresenativeDetails: told(data.sales_representative_details, ['name', 'phone_number']),
    signatoryDetails: told(data.signatory_details, ['name', 'designation']),
    newRequestedBankDetails: readBank(data.new_requested_bank_details),
    bankUpdateDetails: update ? { requested_at: numberIn(fieldsOf(update).requested_at) } : null,
  };
};

export const readPartnerStatus = (answer: unknown): PartnerStatus => {
  const data = fieldsOf(fieldsOf(answer).data);
  // Widened to string keys so that any id can be looked up. One that isn't listed gives null, the
  // same as for a broker who never began, and the state then takes them for a newcomer.
  const names: Readonly<Record<string, OnboardingStatus>> = MORTGAGE_ONBOARDING_STATUS_MAP;
  return {
    onboardingStatus: names[wordOf(data.onboarding_status_id)] ?? null,
    onboardingSubStatusId: numberIn(data.onboarding_sub_status_id),
    partnerId: wordIn(data.mortgage_partner_id),
    renewedPartnerOnboardingStatusId: numberIn(data.renewed_partner_onboarding_status_id),
    renewedPartnerOnboardingSubStatusId: numberIn(data.renewed_partner_onboarding_sub_status_id),
    renewedMortgagePartnerId: wordIn(data.renewed_mortgage_partner_id),
    isAgreementSuccessScreenShown: data.is_agreement_success_screen_shown === true,
  };
};

/**
 * Agreement remarks come before those on the bank account, and each group keeps the order of the
 * answer.
 */
export const readRejectionReasons = (answer: unknown): RejectionReason[] => {
  const { agreement, bank_account: bank } = fieldsOf(fieldsOf(answer).data);
  return [
    ...textsIn(agreement).map((remark) => ({ about: 'agreement', remark }) as const),
    ...textsIn(bank).map((remark) => ({ about: 'bankAccount', remark }) as const),
  ];
};

export const readSupportContacts = (answer: unknown): SupportContact[] =>
  recordsIn(fieldsOf(fieldsOf(answer).data).help_and_support).map((contact) => ({
    supportCategory: textOf(contact.support_category),
    contactNumber: wordOf(contact.contact_number),
  }));

/**
 * The list lies at the top of the answer under sub_brokers, not inside data as for the assigned
 * ones.
 */
export const readSubBrokerProfiles = (answer: unknown): SubBrokerProfile[] =>
  recordsIn(fieldsOf(answer).sub_brokers).map((person) => {
    // Undefined when there are no numbers, which gives an empty phone number. Otherwise code and
    // number are joined by a hyphen, as in +91-9000000001.
    const [phone] = recordsIn(person.phone_numbers);
    return {
      id: wordOf(person.id),
      profileUUID: textOf(person.uuid),
      name: textOf(person.name),
      profileImageUri: textOf(person.profile_image),
      phoneNumber: phone ? `${wordOf(phone.country_code)}-${wordOf(phone.number)}` : '',
      contactInfos: person.phone_numbers,
    };
  });

/**
 * A missing customer count becomes 0, so the type can promise a number.
 */
export const readAssignedSubBrokers = (answer: unknown): AssignedSubBroker[] =>
  recordsIn(fieldsOf(answer).data).map((person) => ({
    customerCount: numberIn(person.customer_count) ?? 0,
    profileUUID: textOf(person.profile_uuid),
    name: textOf(person.name),
    phone: wordOf(person.phone_number),
    partnerId: wordOf(person.sub_broker_partner_id),
  }));
