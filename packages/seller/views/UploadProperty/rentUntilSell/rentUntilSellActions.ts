import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** Offers a home for rent that is for sale, and stays so. */
export const postPropertyForRentUntilSell = createAction<{ body: AnswerFields; onSuccess?: () => void }>(
  'POST_PROPERTY_FOR_RENT_UNTIL_SELL',
);
