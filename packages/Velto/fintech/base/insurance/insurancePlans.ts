import { createSelector } from '@reduxjs/toolkit';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { InsuranceState as State } from './InsuranceState';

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

/** A protection as it is sold now. */
export interface InsurancePlan {
  readonly insurancePlanId: number;
  readonly validText: string;
  readonly detailsPage?: PageTexts;
  readonly benefits: readonly PlanBenefit[];
  readonly details: readonly PlanSection[];
  readonly bottomText?: PlanBottomText;
}

const rows = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

const readTexts = (value: unknown): PageTexts => {
  const { title, subtitle } = fieldsOf(value);
  return { title: textOf(title), subtitle: textOf(subtitle) };
};

const readPoint = ({ value, subHeaders }: AnswerFields): PlanPoint => ({
  value: textOf(value),
  subHeaders: Array.isArray(subHeaders) ? subHeaders.map(textOf).filter(Boolean) : [],
});

const readBottomText = (value: unknown): PlanBottomText => {
  const texts = fieldsOf(value);
  return {
    note: textOf(texts.Note),
    hyperlinkText: textOf(texts.hyperlinkText),
    downloadHyperlink: textOf(texts.downloadHyperlink),
    productName: textOf(texts['Product Name']),
    uin: textOf(texts.UIN),
  };
};

const readPlan = (plan: AnswerFields): InsurancePlan => {
  const { validText, detailsPage, benefits, details, bottomText } = fieldsOf(plan.packageInfo);
  return {
    insurancePlanId: numberOf(plan.insurancePlanId),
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

const getConfig = ({ configData }: State): AnswerFields => fieldsOf(configData.insurance.data);

/** Empty until somebody has asked for them. */
export const getInsurancePlans = createSelector([getConfig], ({ plans }) => rows(plans).map(readPlan));

export const getSpecificInsurancePlan =
  (planId: number) =>
  (state: State): InsurancePlan | undefined =>
    getInsurancePlans(state).find(({ insurancePlanId }) => insurancePlanId === planId);

// What the offer before a payment says in place of the plan's own title.
export const getDarkPatternCyber = createSelector([getConfig], ({ cyberOffer }) => readTexts(cyberOffer));
export const getDarkPatternRent = createSelector([getConfig], ({ rentOffer }) => readTexts(rentOffer));
