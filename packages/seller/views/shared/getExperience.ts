import { instant } from '@tavreno/common/shared/dates/instant';

/** For how many years somebody has been in business, since a year or a day. Empty for who hasn’t told. */
export const getExperience = (inBusinessSince: unknown): string => {
  const since = Number(String(inBusinessSince ?? '').slice(0, 4));
  return since > 0 ? String(Math.max(0, instant().year() - since)) : '';
};
