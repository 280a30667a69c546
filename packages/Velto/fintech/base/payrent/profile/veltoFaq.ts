/*
 * Keeps the pay-rent questions and whether they are being loaded. The inner reducer stores the
 * list, and keepLoaders wraps it to follow the request, success and failure actions. The slice is
 * kept at sign-out.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import { VeltoFAQActions } from './VeltoFAQActions';

export interface VeltoFaqState {
  pocFaqs: readonly FaqItem[];
  loaders: { readonly pocFaqs: boolean };
}

/**
 * Failure has no case here, which is why earlier questions stay. A success replaces the whole
 * list, even with an empty one.
 */
const answers = createImmutableReducer<VeltoFaqState>({ pocFaqs: [], loaders: { pocFaqs: false } }, (on) => {
  on(VeltoFAQActions.fetchFendlowFaqSuccess, (state, pocFaqs) => ({ ...state, pocFaqs }));
});

/** What payers ask about paying rent. */
export const veltoFaq: Slice<VeltoFaqState> = {
  reducer: keepLoaders(answers, {
    pocFaqs: {
      asked: VeltoFAQActions.fetchFendlowFaq,
      came: VeltoFAQActions.fetchFendlowFaqSuccess,
      failed: VeltoFAQActions.fetchFendlowFaqFailed,
    },
  }),
  onSignOut: 'keep',
};
