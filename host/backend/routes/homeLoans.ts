/*
 * Works out which banks would lend to a person and at what rate, and keeps the requests that
 * people send to banks. The offers are computed afresh from the posted details and are not stored.
 * Leads are kept in one list in state, from which each person gets back only their own.
 */
import { Hono } from 'hono';
import { addressOf } from '../addressOf';
import { BANKS } from '../data/bankOffers';
import { HOME_LOAN_CITIES, HOME_LOAN_FAQS } from '../data/homeLoans';
import { loggedIn } from '../loggedIn';
import type { State } from '../state';

interface Details {
  loanAmount?: number;
  age?: number;
  monthlyIncome?: number;
  existingEmi?: number;
}

interface Lead extends Details {
  personId: string;
  bankIds: readonly string[];
}

const LENT = 0.8;
const LAST_AGE = 70;

/**
 * The usual annuity formula, with a yearly rate in percent: 4000000 at 9 over 20 years is 0.0075 a
 * month and comes to about 35989. A rate of 0 would divide zero by zero.
 */
const instalment = (amount: number, rate: number, years: number): number => {
  const monthly = rate / 1200;
  return (amount * monthly) / (1 - (1 + monthly) ** (-12 * years));
};

/** So much of an income may go into instalments. Some banks dare more than others. */
const spareShare = (place: number): number => 0.4 + (place % 5) * 0.04;

/** Who earns more hears from more banks, and on better terms. */
const offersFor = ({ loanAmount = 0, age = 30, monthlyIncome = 0, existingEmi = 0 }: Details) => {
  // The loan runs for 20 years at most and ends by the age of 70: at 30 it takes 20 years, at 60
  // only 10.
  const emiAt = (rate: number): number =>
    Math.round(instalment(loanAmount * LENT, rate, Math.min(20, LAST_AGE - age)));
  return BANKS.flatMap(({ bank, badge, rates }, place) => {
    // The share depends on the bank's place in the list, from 0.40 to 0.56, and starts again after
    // five. The first bank leaves 30000 of an income of 100000 with 10000 in other instalments.
    const spare = monthlyIncome * spareShare(place) - existingEmi;
    const payable = rates.filter((rate) => emiAt(rate) <= spare);
    // Whoever can pay every rate gets the first one, others the last that they can pay. If none is
    // payable, rate is undefined and the bank drops out.
    const rate = payable.length === rates.length ? rates[0] : payable.at(-1);
    return rate ? [{ bank, badge, rate, emi: emiAt(rate) }] : [];
  });
};

const createLeads = (): Lead[] => [];

/** Where people ask banks for a home loan. */
export const homeLoans = (state: State) => {
  const auth = loggedIn(state, 'tavreno-auth-token');
  return new Hono()
    .basePath('/rentpay/castrel/v1/home-loans')
    .get('/cities', (c) => c.json({ data: HOME_LOAN_CITIES.map((name) => ({ name })) }))
    .get('/faqs', (c) => c.json({ data: HOME_LOAN_FAQS.map((faq, index) => ({ id: index + 1, ...faq })) }))
    .post('/offers', auth, async (c) =>
      c.json({
        data: offersFor(await c.req.json<Details>()).map(({ bank, badge, rate, emi }, index) => ({
          bank_id: badge,
          bank,
          bank_logo: addressOf(c, `pictures/banks/${badge}.webp`),
          interest_rate: rate,
          emi,
          is_default_bank: index === 0,
        })),
      }),
    )
    .get('/leads', auth, (c) =>
      c.json({ data: state.own(createLeads).filter(({ personId }) => personId === c.var.person.id) }),
    )
    .post('/leads', auth, async (c) => {
      const lead = await c.req.json<Omit<Lead, 'personId'>>();
      if (!lead.bankIds?.length) return c.json({ message: 'Choose a bank first' }, 400);
      // personId comes after the spread, so one sent in the body can't replace that of the login.
      state.own(createLeads).push({ ...lead, personId: c.var.person.id });
      return c.json({ data: { banks: lead.bankIds.length } });
    });
};
