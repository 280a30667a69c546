/*
 * Reads back-end records whose shape isn't guaranteed. Lists lose their unusable entries, and a
 * missing config becomes an empty record, so callers can read on without null checks. The
 * predicates at the end sort a home by its exact type text.
 */
import { PROPERTY_TYPE, SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';

/** A home as the back end tells it, or as `parseListResponse` made it. Any field may be missing. */
export type Listing = AnswerFields;

/**
 * typeof null is 'object' too, so the second test is what drops nulls.
 */
export const recordsIn = (value: unknown): AnswerFields[] =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'object' && item).map(fieldsOf) : [];

export const textsIn = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'string' && item !== '') : [];

/** A text, or a number as one. */
export const wordOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));

export const configsOf = (listing: Listing): AnswerFields[] => recordsIn(listing.inventory_configs);
export const firstConfigOf = (listing: Listing): AnswerFields => configsOf(listing)[0] ?? {};

/**
 * Resale is accepted in three spellings, rent and project in one each.
 */
const RESALE: readonly unknown[] = [
  PROPERTY_TYPE.RESALE_LC,
  PROPERTY_TYPE.RESALE_PC,
  PROPERTY_TYPE.RESALE_UC,
];

export const isRent = ({ type }: Listing): boolean => type === SERVICE_TYPE.RENT_LC;
export const isResaleProp = ({ type }: Listing): boolean => RESALE.includes(type);
export const isProject = ({ type }: Listing): boolean => type === PROPERTY_TYPE.PROJECT_LC;
export const isProjectOrResale = (listing: Listing): boolean => isProject(listing) || isResaleProp(listing);
