import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import { TP_PACKAGES_PRIORITIES } from '../state/planConstants';
import type { TpProduct, TpProductDetail } from '../state/planTypes';
import { strings } from './strings';

type Plan = TpProduct | null | undefined;

const detailOf = (plan: Plan): TpProductDetail => plan?.product_detail?.[0] ?? {};
const listOf = (list: unknown): readonly unknown[] => (Array.isArray(list) ? list : []);
/** The back end lists benefits as records, or by their keys alone. */
const keyOf = (benefit: unknown): string => textOf(benefit) || textOf(fieldsOf(benefit).key);

export const isSelectedTPItem = (selected: Plan, plan: Plan): boolean => {
  if (!selected || !plan) return false;
  if (selected.product_id === undefined) return selected === plan;
  return String(selected.product_id) === String(plan.product_id);
};

export const checkIsPopularValue = (plan: Plan): boolean => boolenChecker(detailOf(plan).is_default);
export const isRecommended = (plan: Plan): boolean => boolenChecker(detailOf(plan).is_highest);
export const isMoneyBack = (plan: Plan): boolean =>
  plan?.priority === TP_PACKAGES_PRIORITIES.MONEYBACK || textOf(detailOf(plan).golden_tag) !== '';

/** A trial is as long as it is. */
export const isSachetPlan = (plan: Plan): boolean =>
  plan?.product_type_name === TP_PKG_PRODUCT_TYPE.TRIAL || boolenChecker(detailOf(plan).is_sachet);

/** A row in which plans are compared. */
export interface ComparisonRow {
  readonly key: string;
  readonly text: string;
  readonly label?: string;
  readonly icon?: string;
  readonly info?: string;
}

/** What any of the plans brings, in the order of the plan that brings the most. */
export const moneyBackData = (plans: readonly TpProduct[]): ComparisonRow[] => {
  const rows = new Map<string, ComparisonRow>();
  const lists = plans.map((plan) => listOf(detailOf(plan).web_benefits).map(fieldsOf));
  for (const benefit of lists.toSorted((one, other) => other.length - one.length).flat()) {
    const key = textOf(benefit.key);
    const text = textOf(benefit.mobileText) || textOf(benefit.text);
    if (!key || !text || rows.has(key)) continue;
    rows.set(key, {
      key,
      text,
      label: textOf(benefit.label) || undefined,
      icon: textOf(benefit.icon) || undefined,
      info: textOf(benefit.info) || undefined,
    });
  }
  return [...rows.values()];
};

export const isBenefitPresent = (key: string, benefits: unknown): boolean =>
  listOf(benefits).some((benefit) => keyOf(benefit) === key);

/** How many homes a plan unlocks. */
export const propertyValue = (benefits: unknown): string => {
  const { value } = fieldsOf(listOf(benefits).find((benefit) => keyOf(benefit) === strings.PROPERTY));
  return typeof value === 'number' ? String(value) : textOf(value);
};

/** The plan that a page opens with: one as good as before, else the popular one, else the first. */
export const getSelectedPackageIndex = (
  plans: readonly TpProduct[],
  priority: number = -1,
): number | null => {
  const asBefore = priority < 0 ? -1 : plans.findIndex((plan) => plan.priority === priority);
  const index = asBefore < 0 ? plans.findIndex(checkIsPopularValue) : asBefore;
  if (index >= 0) return index;
  return plans.length ? 0 : null;
};

export const getUrlParamForProductsApi = ({
  isPg = false,
}: {
  readonly isBlocker?: boolean;
  readonly isPg?: boolean;
}): { productType: string } => ({ productType: isPg ? TP_PKG_PRODUCT_TYPE.PG : TP_PKG_PRODUCT_TYPE.NORMAL });
