import { DEFAULT_GST_VALUE } from '@tavreno/common/shared/constants/premiumPlan';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';

type State = Pick<SuiteState, 'configData'>;

/** The plan's settings. */
export const getTpConfig = ({ configData }: State): AnswerFields => configData.tp.data ?? EMPTY_STATE.OBJECT;

/** In percent. */
export const getGstValueForTp = (state: State): number => {
  const { gstValue } = getTpConfig(state);
  return typeof gstValue === 'number' && gstValue >= 0 ? gstValue : DEFAULT_GST_VALUE;
};

export const isGstDataLoading = ({ configData }: State): boolean => configData.tp.loading;

/** What stands above a coupon that counts. "<discount_value>" is what it gives. */
export const getCouponDisplayText = (state: State): string => textOf(getTpConfig(state).couponDisplayText);
