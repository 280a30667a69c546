import { createSelector } from '@reduxjs/toolkit';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import type { InsuranceState as State } from './InsuranceState';
import type { OrderId } from './insuranceTypes';

/** A point about a plan, and what belongs to it. */
export interface PlanPoint {
  readonly value: string;
  readonly subHeaders: readonly string[];
}

export interface PlanSection {
  readonly name: string;
  readonly headers: readonly PlanPoint[];
}

export interface PlanBenefit {
  readonly icon: string;
  readonly title: string;
  readonly subTitle: string;
}

export interface PageTexts {
  readonly title: string;
  readonly subtitle: string;
}

/** The small print. */
export interface PlanBottomText {
  readonly note: string;
  readonly hyperlinkText: string;
  /** The policy document. */
  readonly downloadHyperlink: string;
  readonly productName: string;
  readonly uin: string;
}

/** For how long a plan renews itself. All sums are rupees. */
export interface RenewalOption {
  readonly id: OrderId;
  /** "3 months", say. */
  readonly titleText: string;
  readonly monthlyActualAmount: number;
  readonly monthlyDiscountedAmount: number;
  readonly totalActualAmount: number;
  readonly totalDiscountedAmount: number;
}

/** The two ways to buy a plan: for good, month by month, and once. */
export interface PlanCtaData {
  readonly titleText: string;
  readonly subTitleText: string;
  readonly primaryCta: string;
  readonly secondaryCta: string;
  readonly subTitle: string;
  readonly nextScreen: { readonly titleText: string; readonly options: readonly RenewalOption[] };
}

/** A protection as it is sold now. */
export interface InsurancePlan {
  readonly insurancePlanId: number;
  readonly orderType: string;
  /** "MONTHLY" or "YEARLY". */
  readonly policyType: string;
  /** What it is called, where plans are listed … */
  readonly tileTitleText: string;
  /** … and what it is for. */
  readonly tileSubTitleText: string;
  readonly tileImageUrl: string;
  /** Rupees: what it costs … 0 when that isn't known: then it can't be bought. */
  readonly offerPrice: number;
  /** … and what it would without the offer. 0 when there is none. */
  readonly displayPrice: number;
  readonly productCode: string;
  readonly productName: string;
  readonly planCode: string;
  /** Whether it can renew itself. */
  readonly isAutoRenewal: boolean;
  readonly ctaData?: PlanCtaData;
  readonly claimSteps: readonly string[];
  readonly faqs: readonly FaqItem[];
  readonly validText: string;
  readonly detailsPage?: PageTexts;
  readonly benefits: readonly PlanBenefit[];
  readonly details: readonly PlanSection[];
  readonly bottomText?: PlanBottomText;
}

const rows = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

const texts = (value: unknown): string[] =>
  Array.isArray(value) ? value.map(textOf).filter((text) => text !== '') : [];

const readTexts = (value: unknown): PageTexts => {
  const { title, subtitle } = fieldsOf(value);
  return { title: textOf(title), subtitle: textOf(subtitle) };
};

const readPoint = ({ value, subHeaders }: AnswerFields): PlanPoint => ({
  value: textOf(value),
  subHeaders: texts(subHeaders),
});

const readBottomText = (value: unknown): PlanBottomText => {
  const text = fieldsOf(value);
  return {
    note: textOf(text.Note),
    hyperlinkText: textOf(text.hyperlinkText),
    downloadHyperlink: textOf(text.downloadHyperlink),
    productName: textOf(text['Product Name']),
    uin: textOf(text.UIN),
  };
};

/** What nobody could pay is no price: 0. */
const rupeesOf = (value: unknown): number => {
  const rupees = numberOf(value);
  return rupees > 0 && rupees < Number.MAX_SAFE_INTEGER ? rupees : 0;
};

const idOf = (value: unknown): OrderId => (typeof value === 'string' ? value : numberOf(value));

const readOption = (option: AnswerFields): RenewalOption => ({
  id: idOf(option.id),
  titleText: textOf(option.titleText),
  monthlyActualAmount: rupeesOf(option.monthlyActualAmount),
  monthlyDiscountedAmount: rupeesOf(option.monthlyDiscountedAmount),
  totalActualAmount: rupeesOf(option.totalActualAmount),
  totalDiscountedAmount: rupeesOf(option.totalDiscountedAmount),
});

const readCtas = (value: unknown): PlanCtaData => {
  const { titleText, subTitleText, primaryCta, secondaryCta, subTitle, nextScreen } = fieldsOf(value);
  const next = fieldsOf(nextScreen);
  return {
    titleText: textOf(titleText),
    subTitleText: textOf(subTitleText),
    primaryCta: textOf(primaryCta),
    secondaryCta: textOf(secondaryCta),
    subTitle: textOf(subTitle),
    nextScreen: {
      titleText: textOf(next.titleText),
      options: rows(next.options)
        .map(readOption)
        .filter(({ monthlyDiscountedAmount }) => monthlyDiscountedAmount > 0),
    },
  };
};

const readPlan = (plan: AnswerFields): InsurancePlan => {
  const info = fieldsOf(plan.packageInfo);
  const { validText, detailsPage, benefits, details, bottomText } = info;
  return {
    insurancePlanId: numberOf(plan.insurancePlanId),
    orderType: textOf(plan.orderType),
    policyType: textOf(plan.policyType),
    tileTitleText: textOf(plan.tileTitleText) || textOf(info.tileTitleText),
    tileSubTitleText: textOf(info.tileSubTitleText),
    tileImageUrl: textOf(info.tileImageUrl),
    offerPrice: rupeesOf(plan.offerPrice),
    displayPrice: rupeesOf(plan.displayPrice),
    productCode: textOf(plan.productCode),
    productName: textOf(plan.productName),
    planCode: textOf(plan.planCode),
    isAutoRenewal: plan.isAutoRenewal === true,
    ctaData: isEmpty(plan.ctaData) ? undefined : readCtas(plan.ctaData),
    claimSteps: texts(fieldsOf(info.claimSteps).steps),
    faqs: rows(fieldsOf(plan.faqs).data),
    validText: textOf(validText),
    detailsPage: isEmpty(detailsPage) ? undefined : readTexts(detailsPage),
    benefits: rows(benefits).map(({ icon, title, subTitle }) => ({
      icon: textOf(icon),
      title: textOf(title),
      subTitle: textOf(subTitle),
    })),
    details: rows(details).map(({ name, headers }) => ({
      name: textOf(name),
      headers: rows(headers).map(readPoint),
    })),
    bottomText: isEmpty(bottomText) ? undefined : readBottomText(bottomText),
  };
};

/** The group of the settings that has them. */
export const PLANS_GROUP = 'TavrenoProtectConfig';

/** It comes with all settings of paying rent. What a page of the protections has asked for itself counts before that. */
const getConfig = createSelector(
  [
    ({ configData }: State) => configData.configGroupData?.[PLANS_GROUP],
    ({ configData }: State) => configData.insurance.data,
  ],
  (settings, asked): AnswerFields => ({ ...settings, ...fieldsOf(asked) }),
);

/** Empty until the settings are there. */
export const getInsurancePlans = createSelector([getConfig], ({ plans }) => rows(plans).map(readPlan));

export const getSpecificInsurancePlan =
  (planId: number) =>
  (state: State): InsurancePlan | undefined =>
    getInsurancePlans(state).find(({ insurancePlanId }) => insurancePlanId === planId);

export interface ProtectionLandingTexts {
  readonly title: string;
  readonly subTitle1: string;
  readonly subTitle2: string;
}

/** What the page of the protections says first. */
export const getTavrenoProtectConfigV2 = createSelector(
  [getConfig],
  ({ landing }): ProtectionLandingTexts => {
    const { title, subTitle1, subTitle2 } = fieldsOf(landing);
    return { title: textOf(title), subTitle1: textOf(subTitle1), subTitle2: textOf(subTitle2) };
  },
);

// What the offer before a payment says in place of the plan's own title.
export const getDarkPatternCyber = createSelector([getConfig], ({ cyberOffer }) => readTexts(cyberOffer));
export const getDarkPatternRent = createSelector([getConfig], ({ rentOffer }) => readTexts(rentOffer));
