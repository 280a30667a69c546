/*
 * Serves a home-loan programme in two ways: JSON services, and HTML pages that know their visitor
 * by the token in the address. Both look the person up with programmeOf, read the situation from
 * its now and write changes to its kept. The partner themselves (isOwn) sees everything, while a
 * member of their team sees the customers they brought and no bank details. Each form page submits
 * to its own address plus /done, and that route makes the change.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { loggedIn } from '../loggedIn';
import { programmeOf } from '../loanProgramme';
import { pdfOf } from '../pdfOf';
import { sitePage } from '../sitePage';
import { personOf, type State } from '../state';
import { teamOf } from '../teams';

/**
 * An option finishes the sentence its title begins, as in "Its renewal is requested". The named
 * options of the renewal and the bank account use the same words as RENEWAL_STEPS and BANK_STEPS.
 */
export const choices: ChoiceTable = {
  loanAgreement: {
    title: 'A home-loan partner’s agreement',
    options: { '': 'runs for long', expiring: 'ends soon', expired: 'has ended' },
  },
  loanRenewal: {
    title: 'Its renewal',
    options: {
      '': 'is as the partner has left it',
      requested: 'is requested',
      verification: 'is being verified',
      rejected: 'is rejected',
      approved: 'is approved',
    },
  },
  loanBankAccount: {
    title: 'The partner’s bank account',
    options: {
      '': 'is as the partner has left it',
      verification: 'is to change, and is being verified',
      rejected: 'was not changed',
      changed: 'has changed',
    },
  },
};

const ONBOARDED = 5;
/** The last step of who has joined: their bank account is verified. */
const JOINED_STEP = 12;
/**
 * Looked up by now.bankChange. Without a change the partner stands at the ordinary last step.
 */
const BANK_STEPS = { none: JOINED_STEP, verification: 14, rejected: 15, changed: 16 };
/**
 * Looked up by now.renewal. None has no step, and the reply then leaves out all the renewal
 * fields.
 */
const RENEWAL_STEPS = { none: undefined, requested: 1, verification: 5, rejected: 6, approved: 8 };

/**
 * Sent only while the matching status is rejected.
 */
const REMARKS = {
  agreement: ['The signature doesn’t match the one on your PAN card', 'The firm’s address is incomplete'],
  bank_account: ['The account holder’s name differs from yours'],
};

const CONTACTS = [
  { support_category: 'Your account manager', contact_number: '9000090001' },
  { support_category: 'Payments', contact_number: '9000090002' },
];

/**
 * Goes into every form, so the address of the page that follows carries closeWebview=true.
 */
const DONE = html`<input name="closeWebview" type="hidden" value="true" />`;

/** Those who bring customers for home loans: their services, and their pages on the sellers’ site. */
export const loanPartners = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  // For people outside the programme. Those inside who haven't joined yet get an empty object with
  // status 200 from the status and the details instead.
  const none = (c: Context) => c.json({ message: 'You don’t take part in this programme' }, 403);

  const services = new Hono()
    .get('/broker/eligibility-for-mortgage-product', auth, (c) =>
      c.json({ data: { is_eligible: programmeOf(state, c.var.person) !== undefined } }),
    )
    .get('/partner/onboarding-status', auth, (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme) return none(c);
      const { now, partner, isOwn } = programme;
      if (!now.hasJoined) return c.json({ data: {} });
      // Team members are never shown a bank step. For the partner, verification gives 14 and a
      // change not yet seen gives 16; once it is acknowledged the step is 12 again. With no change
      // this is false, but BANK_STEPS gives 12 as well.
      const hasSeenBank = !isOwn || (now.bankChange === 'changed' && now.isBankChangeSeen);
      // The renewal runs as a second onboarding beside the first. Under verification it reports
      // status 2 with step 5; approved, it reports status 5, the same as a partner who has joined,
      // with step 8.
      return c.json({
        data: {
          onboarding_status_id: ONBOARDED,
          onboarding_sub_status_id: hasSeenBank ? JOINED_STEP : BANK_STEPS[now.bankChange],
          mortgage_partner_id: `partner-${partner.id}`,
          ...(now.renewal !== 'none' && {
            renewed_partner_onboarding_status_id: now.renewal === 'approved' ? ONBOARDED : 2,
            renewed_partner_onboarding_sub_status_id: RENEWAL_STEPS[now.renewal],
            renewed_mortgage_partner_id: `partner-${partner.id}-renewed`,
          }),
          is_agreement_success_screen_shown: !isOwn || now.isRenewalSeen,
        },
      });
    })
    .get('/partner/stats', auth, (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme) return none(c);
      const { now, isOwn } = programme;
      // The partner sees all customers, a team member only those they brought.
      const customers = now.customers.filter(({ by }) => isOwn || by === c.var.person.id);
      const earned = customers.reduce((sum, customer) => sum + customer.earned, 0);
      // A team member learns how many customers they have, but gets 0 for the earnings whatever
      // the sum.
      return c.json({ data: { total_customers: customers.length, total_earnings: isOwn ? earned : 0 } });
    })
    .get('/partner/check-if-invoice-ready-for-notification', auth, (c) => {
      // Outsiders aren't refused here: without a programme the value is undefined, which Boolean
      // turns into false.
      const programme = programmeOf(state, c.var.person);
      return c.json({
        data: { is_invoice_ready: Boolean(programme?.isOwn && programme.now.hasNewEarnings) },
      });
    })
    .get('/partner/details', auth, (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme) return none(c);
      const { now, partner, isOwn, start, end } = programme;
      if (!now.hasJoined) return c.json({ data: {} });
      // Shared by the present account and the requested one, which differ only in their number.
      const account = { bank_name: 'Sahyadri Bank', account_holder_name: partner.name };
      // For a team member the agreement address is undefined, which JSON leaves out, and the bank
      // details aren't spread in. While a change is being verified the old number stays in
      // bank_details and the new one stands beside it; once changed, the new one takes its place.
      return c.json({
        data: {
          agreement_details: {
            start_date: start,
            end_date: end,
            signed_agreement_url: isOwn
              ? addressOf(c, `mortgage/mortgage/agreements/${partner.uuid}.pdf`)
              : undefined,
          },
          partner_details: { name: partner.name, phone_number: partner.phone, email: partner.email },
          professional_details: {
            firm_name: partner.firm,
            address: '14, Lake View Road',
            city: partner.city,
          },
          sales_representative_details: { name: 'Anand Kulkarni', phone_number: '9000090001' },
          signatory_details: { name: partner.name, designation: 'Proprietor' },
          ...(isOwn && {
            bank_details: {
              ...account,
              account_number: now.bankChange === 'changed' ? '50200012347788' : '50200012344321',
            },
            ...(now.bankChange === 'verification' && {
              new_requested_bank_details: { ...account, account_number: '50200012347788' },
              bank_update_details: { requested_at: Date.now() },
            }),
          }),
        },
      });
    })
    .get('/agreements/:file', (c) => {
      // The file name is the person's uuid with .pdf after it, just as /partner/details builds the
      // address. An unknown one gives 404.
      const partner = state.people.find(({ uuid }) => `${uuid}.pdf` === c.req.param('file'));
      if (!partner) return c.notFound();
      c.header('content-type', 'application/pdf');
      return c.body(pdfOf(['Home Loan Partner Agreement', '', `Signed by ${partner.name}`]));
    })
    .get('/support-contact-details', auth, (c) => c.json({ data: { help_and_support: CONTACTS } }))
    .get('/partner/get/sub-broker-list', auth, (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme) return none(c);
      const { now, partner, isOwn } = programme;
      // Only members the partner has assigned are listed; a team member who asks gets an empty
      // list, not a refusal.
      const people = isOwn ? teamOf(state, partner).filter(({ id }) => now.assigned.includes(id)) : [];
      return c.json({
        data: people.map(({ id, uuid, name, phone }) => ({
          customer_count: now.customers.filter(({ by }) => by === id).length,
          profile_uuid: uuid,
          name,
          phone_number: phone,
          sub_broker_partner_id: `partner-${id}`,
        })),
      });
    })
    .post('/partner/update/sub-broker-list', auth, async (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme?.isOwn || !programme.now.hasJoined) return none(c);
      const { updated_profile_uuids_list: uuids } = await c.req.json<{
        updated_profile_uuids_list: string[];
      }>();
      // The sent list replaces the old one as a whole. With 3 assigned, sending the uuids of 4 and
      // 5 leaves 4 and 5. Uuids from outside the team are ignored, and ids are stored, since the
      // list above filters by id.
      programme.kept.assigned = teamOf(state, c.var.person)
        .filter(({ uuid }) => uuids.includes(uuid))
        .map(({ id }) => id);
      return c.json({ data: { success: true } });
    })
    .get('/api/v0/remarks', auth, (c) => {
      // Someone without a programme gets two empty lists.
      const now = programmeOf(state, c.var.person)?.now;
      return c.json({
        data: {
          agreement: now?.renewal === 'rejected' ? REMARKS.agreement : [],
          bank_account: now?.bankChange === 'rejected' ? REMARKS.bank_account : [],
        },
      });
    })
    .post('/v1/bank-details-update-acknowledgement', auth, async (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme?.isOwn) return none(c);
      // Only the one about the bank account says whose it is.
      const { mortgage_partner_id: id } = await c.req.json<{ mortgage_partner_id?: string }>();
      // The onboarding status reads this flag together with a bank change that is done, and the
      // other flag for is_agreement_success_screen_shown.
      if (id) programme.kept.isBankChangeSeen = true;
      else programme.kept.isRenewalSeen = true;
      return c.json({ data: { success: true } });
    });

  /** Pages know who opens them by their address. */
  const visitor = (c: Context) => {
    // Undefined both for an unknown token and for a person without a programme, so the pages need
    // one check for the two. The person is added because the customer pages compare ids with it.
    const person = personOf(state, c.req.query('login_auth_token'));
    const programme = person && programmeOf(state, person);
    return programme && { ...programme, person };
  };
  // A form sent by GET replaces the query string of its address, so the token has to travel as a
  // field or the next page wouldn't know its visitor.
  const token = (c: Context) =>
    html`<input name="login_auth_token" type="hidden" value="${c.req.query('login_auth_token') ?? ''}" />`;
  const stranger = (c: Context) =>
    c.html(
      sitePage(
        'Home loans',
        html`<h1>Home loans</h1>
          <p>This page opens from the app, for the partner alone.</p>`,
      ),
      403,
    );
  // Submits to the page's own path with /done added, so each page built with this needs a route
  // there. Only inputs with a name are sent along.
  const form = (c: Context, title: string, fields: unknown, button: string) =>
    c.html(
      sitePage(
        title,
        html`<h1>${title}</h1>
          <form action="${c.req.path}/done">${fields}${token(c)}${DONE}<button>${button}</button></form>`,
      ),
    );
  const done = (c: Context, text: string) =>
    c.html(
      sitePage(
        'Thank you',
        html`<h1>Thank you</h1>
          <p>${text}</p>`,
      ),
    );

  const pages = new Hono()
    .get('/earnings', (c) => {
      const programme = visitor(c);
      if (!programme?.isOwn) return stranger(c);
      const { now } = programme;
      // Customers whose loan hasn't paid out are left out here; the customers page shows them as
      // in progress.
      const earned = now.customers.filter((customer) => customer.earned > 0);
      // Amounts are grouped the Indian way, so 150000 reads 1,50,000. The button to confirm shows
      // only while there are new earnings, as html prints nothing for false.
      return c.html(
        sitePage(
          'Your earnings',
          html`<h1>Your earnings</h1>
            <ul>
              ${earned.map(({ name, earned: rupees }) => html`<li>${name}: ₹${rupees.toLocaleString('en-IN')}</li>`)}
            </ul>
            ${
              now.hasNewEarnings &&
              html`<form action="${c.req.path}/done">${token(c)}${DONE}<button>Confirm them</button></form>`
            }`,
        ),
      );
    })
    .get('/earnings/done', (c) => {
      const programme = visitor(c);
      if (!programme?.isOwn) return stranger(c);
      // The flag read from now.hasNewEarnings decides both the button on the earnings page and the
      // invoice notification.
      programme.kept.hasNewEarnings = false;
      return done(c, 'Your earnings are on their way to your bank account.');
    })
    .get('/customers', (c) => {
      const programme = visitor(c);
      if (!programme) return stranger(c);
      const { now, isOwn, person } = programme;
      // The same rule as for the stats, so the list and the count agree.
      const customers = now.customers.filter(({ by }) => isOwn || by === person.id);
      return c.html(
        sitePage(
          'Your customers',
          html`<h1>Your customers</h1>
            <ul>
              ${customers.map(({ name, earned }) => html`<li>${name}: ${earned ? 'loan paid out' : 'in progress'}</li>`)}
            </ul>`,
        ),
      );
    })
    .get('/customers/new', (c) =>
      visitor(c)
        ? form(
            c,
            'Add a customer',
            html`<p>
                <label>Name <input name="name" required /></label>
              </p>
              <p>
                <label>Phone number <input inputmode="numeric" name="phone" required /></label>
              </p>`,
            'Add',
          )
        : stranger(c),
    )
    .get('/customers/new/done', (c) => {
      const programme = visitor(c);
      // Open to team members too, unlike the pages about money and the agreement.
      if (!programme) return stranger(c);
      const name = c.req.query('name') ?? '';
      // The id of whoever adds the customer decides who sees them later: that member and the
      // partner. With 0 earned they start as in progress.
      programme.kept.customers.push({ name, by: programme.person.id, earned: 0 });
      return done(c, `We call ${name} today.`);
    })
    .get('/bank-account', (c) =>
      visitor(c)?.isOwn
        ? form(
            c,
            'Change your bank account',
            html`<p>
                <label>Account number <input inputmode="numeric" required /></label>
              </p>
              <p>
                <label>IFSC <input required /></label>
              </p>`,
            'Send',
          )
        : stranger(c),
    )
    .get('/bank-account/done', (c) => {
      const programme = visitor(c);
      if (!programme?.isOwn) return stranger(c);
      // The inputs of the form have no names, so no account number arrives; only the state of the
      // change is recorded.
      programme.kept.bankChange = 'verification';
      return done(c, 'We check the new account.');
    })
    .get('/agreement', (c) =>
      visitor(c)?.isOwn
        ? form(
            c,
            'Renew your agreement',
            html`<p>
              <label><input required type="checkbox" /> I have read the agreement, and sign it</label>
            </p>`,
            'Sign',
          )
        : stranger(c),
    )
    .get('/agreement/done', (c) => {
      const programme = visitor(c);
      if (!programme?.isOwn) return stranger(c);
      // Signing goes straight to verification, past the requested state that a call-back request
      // sets.
      programme.kept.renewal = 'verification';
      return done(c, 'We check what you have signed.');
    })
    .get('/join', (c) =>
      visitor(c)?.isOwn
        ? form(
            c,
            'Earn with home loans',
            html`<p>Bring us customers who need a home loan, and earn a commission on each.</p>`,
            'Join',
          )
        : stranger(c),
    )
    .get('/join/done', (c) => {
      const programme = visitor(c);
      if (!programme?.isOwn) return stranger(c);
      // The onboarding status and details, the assigning of a team and the call-back request all
      // depend on having joined.
      programme.kept.hasJoined = true;
      return done(c, 'You are a partner now.');
    });

  // The agreement address in /partner/details spells out the first prefix, so the two have to
  // change together.
  return new Hono()
    .route('/mortgage/mortgage', services)
    .route('/seller-site/mortgage', pages)
    .post('/lookup/tesmor/v2/opportunity', auth, (c) => {
      const programme = programmeOf(state, c.var.person);
      if (!programme?.now.hasJoined) return none(c);
      // A request starts a renewal only when none is under way or the last one was approved. In
      // any other state, such as verification, it is left where it stands and the answer is the
      // same.
      if (programme.kept.renewal === 'none' || programme.kept.renewal === 'approved')
        programme.kept.renewal = 'requested';
      return c.json({ data: { message: 'We call you within a day' } });
    });
};
