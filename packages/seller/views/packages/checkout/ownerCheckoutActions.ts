import { createAction } from '@reduxjs/toolkit';

/** Shows on the pages of the checkout what the sum is made of, or hides it. */
export const saveHeaderPayDetailVisibility = createAction<{ isHeaderPayDetailVisible: boolean }>(
  'SAVE_HEADER_PAY_DETAIL_VISIBILITY',
);
