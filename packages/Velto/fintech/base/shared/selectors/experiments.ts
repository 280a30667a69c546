/*
 * Selectors for single settings under `abTesting`. `experiment` makes most of them from a key of
 * `SuiteConfig`, so a misspelt name doesn't compile.
 */
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { PartialSuiteState as State } from '../state/SuiteState';
import type { SuiteConfig } from '../suiteConfig';

/**
 * The name's literal type is kept, so each selector has the type of its own setting. A missing
 * state or `abTesting` gives undefined.
 */
const experiment =
  <Name extends keyof SuiteConfig>(name: Name) =>
  (state: State): SuiteConfig[Name] | undefined =>
    state?.abTesting?.[name];

export const getPocAESEncryptedKey = experiment('pocAESEncryptedKey');
export const getUpiSuggestionsExp = experiment('upiSuggestionsExp');
export const getShowNewReferalExp = experiment('showNewReferal');
export const getReferalModalFrequency = experiment('referalModalFrequency');
export const getReferalModalMaxVisibilityCount = experiment('referalModalMaxVisibilityCount');
export const getEnabledocumentUploadExp = experiment('enabledocumentUploadExp');
export const getAmountScreenExp = experiment('amountScreenExp');

/** Whether a checkout offers to pay later: it does, unless the configuration says no. */
export const getCCFilteringPaymentKey = (state: State): boolean =>
  fieldsOf(state?.abTesting).ccFilteringPayment !== false;
