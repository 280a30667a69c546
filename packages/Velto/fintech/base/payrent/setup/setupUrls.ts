/*
 * Builds the addresses of the setup requests, each a `v1` path handed to rentPayUrl; those that
 * concern the payer mostly lie under `v1/payer`. Names of config groups are encoded one by one, so
 * the commas between them stay commas.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

export const fetchPaidUsers = (): string => rentPayUrl('v1/paid-users');
/** Takes the groups' names, joined by commas. */
export const getConfigApiUrlGroup = (groups: string): string =>
  rentPayUrl(`v1/config/by-group-name?groupName=${groups.split(',').map(encodeURIComponent).join(',')}`);
/**
 * Needs no payer: fetchRentOptions asks for it with the default headers.
 */
export const getRentTypeOptions = (): string => rentPayUrl('v1/rent-types');
export const copyMessage = (): string => rentPayUrl('v1/info-messages');
export const fetchAmountPills = (): string => rentPayUrl('v1/amount-pills');
export const fetchRewardTestimonials = (page: number, type: string): string =>
  rentPayUrl(`v1/testimonials?page=${page}&type=${type}`);

// Of the payer
export const fetchPOCUserProfile = (): string => rentPayUrl('v1/payer');
/**
 * The literal type holds callers to this one part; another has to be added to it first.
 */
export const fetchUserProfileInParts = (part: 'order-limits'): string => rentPayUrl(`v1/payer/${part}`);
export const fetchIsUserNew = (): string => rentPayUrl('v1/payer/is-new');
export const fetchUserConsent = (): string => rentPayUrl('v1/payer/consent');
export const insuranceNewWidget = (): string => rentPayUrl('v1/payer/policy-status');
export const flashOfferEligible = (): string => rentPayUrl('v1/payer/flash-discount');
export const fetchAutoCategorizationPriority = (): string => rentPayUrl('v1/payer/category-priority');
/**
 * Without an id the parameter stays but is empty, so the word 'undefined' doesn't end up in the
 * query.
 */
export const fetchAutoCategorySwitch = (rentTypeId?: number): string =>
  rentPayUrl(`v1/payer/category-status?rentTypeId=${rentTypeId ?? ''}`);
/** Newest first. */
export const fetchLastTransactions = ({ start, rows }: { start: number; rows: number }): string =>
  rentPayUrl(`v1/payer/payments?start=${start}&rows=${rows}`);
