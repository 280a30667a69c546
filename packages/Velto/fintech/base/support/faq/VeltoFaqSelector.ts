/*
 * Reads the questions and their loading flag, even while that part of the state is missing.
 */
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import type { PartialSuiteState } from '../../shared/state/SuiteState';

/**
 * A new empty array on each call would look like a change to whoever compares by reference.
 */
const NONE: readonly FaqItem[] = [];

export const VeltoFaqSelector = {
  getPocFaqs: (state: PartialSuiteState): readonly FaqItem[] => state?.veltoFaq?.pocFaqs ?? NONE,
  getPocFaqLoader: (state: PartialSuiteState): boolean | undefined => state?.veltoFaq?.loaders?.pocFaqs,
};
