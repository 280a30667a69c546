/*
 * Checks the parsers that need no store by comparing their results directly. Many of the inputs
 * are awkward on purpose: null entries, broken JSON, an absent profile.
 */
import { getDraftCardFailureMessage, parseNuLandingPageData } from './configGroups';
import { parseUserSurveyData } from './parseUserSurveyData';
import { jackpotUserHasPaidToday, parseExperimentData } from './profileParts';

test('the landing page of newcomers is one setting among others', () => {
  const row = (configName: string, value: string) => ({
    value,
    valueType: 'JSON',
    configMapping: { configName, configGroup: 'RentPayConfig' },
  });
  expect(parseNuLandingPageData([row('Other', '{}'), row('NuLandingRevamp', '{"title":"Hi"}')])).toEqual({
    title: 'Hi',
  });
  expect(parseNuLandingPageData([])).toBeUndefined();
});

test('a failed payout is explained by its reason, or in general', () => {
  // The null entry makes sure that a hole in the list is passed over.
  const messages = [null, { failure_reasons: ['A', 'B'], failure_message: 'The account is closed' }];
  const draft = (failureReason: string) => ({ payoutResponse: { failureReason } });
  expect(getDraftCardFailureMessage(draft('B'), messages)).toBe('The account is closed');
  // No entry lists 'C', so any text with a word in it will do. The next line ties the null case to
  // that same general text.
  expect(getDraftCardFailureMessage(draft('C'), messages)).toMatch(/\w+/);
  expect(getDraftCardFailureMessage(null, null)).toBe(getDraftCardFailureMessage(draft('C'), messages));
});

test('a survey has its choices, also when its texts are broken', () => {
  const options = [
    { type: 'select', option_text: 'Fees', id: 1 },
    { type: 'text', option_text: 'Other', id: 2 },
  ];
  // The option of type `text` is no choice and drops out, which leaves one.
  expect(parseUserSurveyData({ value: '{"title":"Why?"}' }, options)).toMatchObject({
    title: 'Why?',
    options: [{ text: 'Fees', id: 1 }],
  });
  expect(parseUserSurveyData({ value: '{' }, options).options).toHaveLength(1);
});

test('the profile tells the experiments, and the last payment whether today counts', () => {
  // 'b' changes its key on the way, false survives, and `name` is no experiment.
  expect(parseExperimentData({ draftCardPaymentExp: 'b', cvvLessExp: false, name: 'Ravi' })).toEqual({
    draftexp: 'b',
    cvvLessExp: false,
  });
  expect(parseExperimentData(undefined)).toEqual({});
  // A payment 24 hours ago belongs to another day, and an absent date counts as not paid.
  expect([Date.now(), Date.now() - 24 * 3600 * 1000, undefined].map(jackpotUserHasPaidToday)).toEqual([
    true,
    false,
    false,
  ]);
});
