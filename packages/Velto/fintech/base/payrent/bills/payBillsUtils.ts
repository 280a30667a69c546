import { getCampaignDetails } from '@tavreno/common/frame/network/campaign';

/** A mounted list of options, or nothing. */
interface OptionsRef {
  readonly current?: { handleError(isShown: boolean): void } | null;
}

export const getPaymentModeIds = (modes: readonly { readonly paymentModeId: number | string }[]): string =>
  modes.map(({ paymentModeId }) => paymentModeId).join(',');

export const isInitialFormFilled = (filled: boolean) => ({ form_filled: filled ? 'yes' : 'no' });

/** Whether nothing was chosen in it, or it isn't there. */
export const isRefFieldValid = (ref: OptionsRef | null | undefined, value: unknown): boolean =>
  !ref?.current || value === null;

/** Lets each list in which nothing was chosen say so. */
export const showServiceHorizontalListErrors = (
  fields: readonly { readonly ref?: OptionsRef | null; readonly prop: unknown }[],
): void => {
  for (const { ref, prop } of fields) if (isRefFieldValid(ref, prop)) ref?.current?.handleError(true);
};

/** Lets a page know by which campaign the payer came. */
export const appendUtmToExistingUrl = (url: string): string => {
  const campaign = getCampaignDetails();
  if (!campaign) return url;
  const pairs = Object.entries(campaign).map(([key, value]) => `${key}=${String(value)}`);
  return [url, ...pairs].join('&');
};

interface Ranked {
  readonly priority: number;
}

export const setPriority = (a: Ranked, b: Ranked): number => a.priority - b.priority;

/** Sorts the lists of a record where they are. */
export const sortByPriority = <Groups extends object>(groups: Groups): Groups => {
  for (const list of Object.values(groups)) if (Array.isArray(list)) (list as Ranked[]).sort(setPriority);
  return groups;
};

export const serviceNamesLC = { propertyManagement: 'property management' } as const;
