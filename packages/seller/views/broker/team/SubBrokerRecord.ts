import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { Asked } from '@tavreno/common/frame/network/requestStatus';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** Somebody who works for a broker, as the back end tells them. */
export interface SubBrokerRecord {
  readonly id: string;
  readonly uuid: string;
  readonly name: string;
  readonly profile_image?: string;
  readonly phone_numbers: readonly { readonly country_code: string; readonly number: string }[];
}

/** A page of them. */
export interface SubBrokerPage {
  readonly sub_brokers: readonly SubBrokerRecord[];
  readonly meta: { readonly current_page: number; readonly total_pages: number };
}

/** What the back end says of a number. Empty before it is asked. */
export interface SubBrokerValidity {
  /** They may join. */
  readonly valid?: boolean;
  /** They have an account. */
  readonly exists?: boolean;
  /** The question didn't get through. */
  readonly isUnknown?: boolean;
}

/** How far the request for a list is, and which page it wants or didn’t get. */
export type AskedPage = Asked & { readonly page?: number };

/** What a broker types of somebody who joins. */
export interface TypedSubBroker {
  readonly phone: string;
  readonly otp: string;
  readonly name?: string;
  readonly email?: string;
}

export const readSubBroker = (told: unknown): SubBrokerRecord => {
  const { id, uuid, name, profile_image: image, phone_numbers: phones } = fieldsOf(told);
  return {
    id: wordOf(id),
    uuid: textOf(uuid),
    name: textOf(name),
    profile_image: textOf(image) || undefined,
    phone_numbers: recordsIn(phones).map((phone) => ({
      country_code: wordOf(phone.country_code),
      number: wordOf(phone.number),
    })),
  };
};

/** Who has no id can't be meant by anything. */
export const readSubBrokers = (answer: unknown): SubBrokerRecord[] =>
  recordsIn(fieldsOf(answer).sub_brokers)
    .map(readSubBroker)
    .filter(({ uuid }) => uuid !== '');

export const readSubBrokerPage = (answer: unknown): SubBrokerPage => {
  const { current_page: page, total_pages: total } = fieldsOf(fieldsOf(answer).meta);
  return {
    sub_brokers: readSubBrokers(answer),
    meta: { current_page: numberIn(page) ?? 1, total_pages: numberIn(total) ?? 1 },
  };
};

/** The first of their numbers. */
export const phoneOfSubBroker = ({ phone_numbers: [phone] }: SubBrokerRecord): string =>
  phone ? `${phone.country_code} ${phone.number}`.trim() : '';
