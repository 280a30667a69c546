/*
 * Checks that a configured card comes back as the very same object, and that a gap at any tested
 * depth gives the default.
 */
import { getPersonalLoanFormConfig } from './getPersonalLoanFormConfig';

test('the loan card is our own until one is configured', () => {
  const card = { title: 'Cash' };
  expect(getPersonalLoanFormConfig({ PERSONAL_LOAN: { PL_LEAD_FORM_CONFIG: card } })).toBe(card);
  for (const groups of [null, {}, { PERSONAL_LOAN: null }, { PERSONAL_LOAN: { PL_LEAD_FORM_CONFIG: null } }])
    expect(getPersonalLoanFormConfig(groups)).toMatchObject({ title: 'Need Urgent Cash ?' });
});
