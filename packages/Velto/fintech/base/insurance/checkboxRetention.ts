/*
 * Holds the texts of the sheet that asks whether a protection should really be dropped, and fills
 * in the numbers of its title. A protection is first translated to a sheet key, the key picks the
 * texts, and the size of the payment decides between the price and the share.
 */
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import type { Protection } from './protection';

/** The protections, by the names of the sheet that asks not to leave them. */
export const INSURANCE_KEYS = { zuduzErud: 'zuduzErud', rentProtect: 'rentProtect' } as const;

/**
 * Typed as a full record, so a new protection doesn't compile until it has a key here.
 */
export const retentionKeys: Readonly<Record<Protection, keyof typeof INSURANCE_KEYS>> = {
  RENT_PROTECT: INSURANCE_KEYS.rentProtect,
  CYBER_INSURANCE: INSURANCE_KEYS.zuduzErud,
};

/**
 * Used in the titles and as their highLight, so the marked phrase occurs in them word for word.
 */
const COVER = '₹1 Lakh Protection Cover';
const PROTECTED = '10,000+';

const common = {
  bottomLine: 'Are you sure you want to miss out?',
  noCta: 'No, Keep it',
  yesCta: 'Yes, Skip',
} as const;

/** A low price is told in rupees, that of a larger payment as its share. */
export const CHECKBOX_RETENTION_CONFIG = {
  zuduzErud: {
    ...common,
    topLine: {
      getTitle: (isDefault: boolean): string =>
        isDefault
          ? `Get ${COVER} for all digital payments at just ₹<policy_price>`
          : `Our ${COVER} takes up only <policy_percent>% of your payment!`,
      highLight: COVER,
    },
    middleLine: { title: `${PROTECTED} people got their Payments protected`, highLight: PROTECTED },
    topImg: 'CYBER_INSURANCE',
  },
  rentProtect: {
    ...common,
    topLine: {
      getTitle: (isDefault: boolean): string =>
        isDefault
          ? `Get ${COVER} for your rent & health at just ₹<policy_price>`
          : `You get ${COVER} for just <policy_percent>% of your payment!`,
      highLight: COVER,
    },
    middleLine: { title: `${PROTECTED} people got their Rent protected`, highLight: PROTECTED },
    topImg: 'RENT_PROTECT',
  },
} as const;

/** What part of a payment its protection takes, in percent. */
export const getPolicySharePercent = (policyPrice: number, amount: number): string | 0 =>
  policyPrice && amount ? ((policyPrice / amount) * 100).toFixed(1) : 0;

/**
 * In rupees; a payment of exactly this much already counts as large.
 */
const SMALL_PAYMENT = 5000;

/**
 * A price of 60 on a payment of 12000 gives "0.5%"; on 3000 the title names the price instead. The
 * negated comparison also sends NaN, from an unreadable amount, to the wording with the price.
 */
export const getRetentionTitle = (
  type: keyof typeof INSURANCE_KEYS,
  policyPrice: number,
  amount: number,
): string =>
  CHECKBOX_RETENTION_CONFIG[type].topLine
    .getTitle(!(amount >= SMALL_PAYMENT))
    .replace('<policy_percent>', String(getPolicySharePercent(policyPrice, amount)))
    .replace('<policy_price>', getFormattedPrice(policyPrice, false));
