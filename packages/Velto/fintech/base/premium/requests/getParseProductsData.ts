import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { TpProduct, TpProductMap } from '../state/planTypes';

const readPlan = (sent: unknown): TpProduct => {
  const plan = fieldsOf(sent);
  const details = Array.isArray(plan.product_detail) ? plan.product_detail.map(fieldsOf) : [];
  return {
    ...plan,
    product_detail: details
      .filter((detail) => !isEmpty(detail))
      .map((detail) => ({ ...detail, name: textOf(detail.name) })),
  };
};

const hasPrice = ({ product_detail: details }: TpProduct): boolean =>
  (numberIn(details?.[0]?.default_price) ?? -1) >= 0;

/**
 * The plans in the order in which they came. Their own ids as keys would sort them. One without a price isn't sold:
 * it would look as if it were free.
 */
export const getParseProductsData = (products: unknown): TpProductMap =>
  Object.fromEntries(Object.values(fieldsOf(products)).map(readPlan).filter(hasPrice).entries());

/** What the host calls the kind of plan whose order it began. */
export const nativeProductType = ({ isPromise }: { readonly isPromise?: boolean }): string =>
  isPromise ? 'tavrenoPromise' : 'tavrenoPremium';

/** The same for a home's details, sold one by one. */
export const PAY_PER_PROPERTY = 'payPerProperty';

/** What the plan's page reports although its user can go on. */
export const TP_NON_FATAL_ERRORS = {
  PRODUCT_EMPTY_THEN_BLOCK: 'PRODUCT_EMPTY_THEN_BLOCK',
  PRODUCT_EMPTY_CATCH_BLOCK: 'PRODUCT_EMPTY_CATCH_BLOCK',
  SELECTED_PKG_EMPTY: 'SELECTED_PKG_EMPTY',
} as const;

const NON_FATAL_MESSAGES: Readonly<Record<keyof typeof TP_NON_FATAL_ERRORS, string>> = {
  PRODUCT_EMPTY_THEN_BLOCK: 'the answer has no plans',
  PRODUCT_EMPTY_CATCH_BLOCK: 'the plans could not be loaded',
  SELECTED_PKG_EMPTY: 'a purchase was begun without a plan',
};

export const getNonFatalLogMessage = (context: string, errorKey: keyof typeof TP_NON_FATAL_ERRORS): string =>
  `${context}: ${NON_FATAL_MESSAGES[errorKey]}`;

/** What stands below a coupon's field. */
export const getErrorRespectiveString = (isCouponError: boolean, couponMetaInfo?: unknown): string => {
  if (!isCouponError) return '';
  return isEmpty(couponMetaInfo) ? 'This coupon isn’t valid' : 'This coupon can’t be used for this plan';
};
