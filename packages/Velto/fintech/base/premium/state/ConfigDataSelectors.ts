import { createSelector } from '@reduxjs/toolkit';
import { DEFAULT_GST_VALUE } from '@tavreno/common/shared/constants/premiumPlan';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { textsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';

type State = Pick<SuiteState, 'configData'>;

/** The plan's settings. */
export const getTpConfig = ({ configData }: State): AnswerFields => configData.tp.data ?? EMPTY_STATE.OBJECT;

/** What stands on the card of the surprise gift. */
export const getSurpriseGiftCardDetails = createSelector([getTpConfig], ({ surpriseGiftCard }) => {
  const { header, subHeader, ctaText } = fieldsOf(surpriseGiftCard);
  return { header: textOf(header), subHeader: textOf(subHeader), ctaText: textOf(ctaText) };
});

/** The plan, told in pictures. There is none without them. */
export const getTpStoryConfig = createSelector([getTpConfig], ({ tpStory }) => {
  const { headerText, headerImageUrl, storyImageUrls, duration } = fieldsOf(tpStory);
  return {
    headerText: textOf(headerText),
    headerImageUrl: textOf(headerImageUrl),
    storyImageUrls: textsIn(storyImageUrls),
    /** Of a picture, in milliseconds. With 0 it waits for a tap. */
    duration: Number.isFinite(Number(duration ?? NaN)) ? Number(duration) : undefined,
  };
});

/** In percent. */
export const getGstValueForTp = (state: State): number => {
  const { gstValue } = getTpConfig(state);
  return typeof gstValue === 'number' && gstValue >= 0 ? gstValue : DEFAULT_GST_VALUE;
};

export const isGstDataLoading = ({ configData }: State): boolean => configData.tp.loading;

/** What stands above a coupon that counts. "<discount_value>" is what it gives. */
export const getCouponDisplayText = (state: State): string => textOf(getTpConfig(state).couponDisplayText);
