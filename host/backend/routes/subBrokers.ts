/*
 * Lets a logged-in person run their team: list and search it, add and remove people, share out
 * slots and hand over listings. Each route goes through `auth` first, which puts the asker into
 * `c.var.person`. The handlers check the request and shape the answer, while the functions of
 * `teams` keep the teams themselves. Adding somebody takes two calls: one sends a code to their
 * phone, and the next brings that code back and joins them.
 */
import { Hono, type Context } from 'hono';
import { bare, findPerson, signUp, type Someone } from '../accountPeople';
import { avatarOf } from '../avatars';
import { loggedIn } from '../loggedIn';
import { sendCode, takeCode } from '../loginCodes';
import { findListing } from '../sellerListings';
import type { State } from '../state';
import { isFree, joinTeam, leaveTeam, leftOf, sharesOf, shareOut, teamOf } from '../teams';

const CODE_LENGTH = 4;

/** The people who work for a broker. */
export const subBrokers = (state: State) => {
  const auth = loggedIn(state, 'login_auth_token');
  // Picks what the answers show of a person; other fields, such as the e-mail address, stay out.
  const told = (person: Someone) => ({
    id: person.id,
    uuid: person.uuid,
    name: person.name,
    profile_image: avatarOf(state, person),
    phone_numbers: [{ country_code: '+91', number: person.phone }],
  });
  // Gives the same text under three keys, so a client may read whichever it knows.
  const wrong = (c: Context, message: string, status: 400 | 401 = 400) =>
    c.json({ message, error: message, errors: [message] }, status);

  return new Hono()
    .basePath('/supply/api/v1')
    .get('/sub-brokers', auth, (c) => c.json({ sub_brokers: teamOf(state, c.var.person).map(told) }))
    .get('/sub-brokers/pages', auth, (c) => {
      const { status, page = '1', records_per_page: size = '10' } = c.req.query();
      // Any status but `inactive`, and a missing one too, means the present team.
      const people = (status === 'inactive' ? leftOf : teamOf)(state, c.var.person);
      // An empty team still has one page, which keeps the current page from falling to 0. With 23
      // people and 10 a page, 2.3 is rounded up to 3.
      const total = Math.max(1, Math.ceil(people.length / Number(size)));
      // A page beyond the end shows the last one: page 9 of 3 becomes 3, so `from` is 20 and the
      // last 3 of 23 people follow.
      const current = Math.min(Number(page), total);
      const from = (current - 1) * Number(size);
      return c.json({
        sub_brokers: people.slice(from, from + Number(size)).map(told),
        meta: { current_page: current, total_pages: total },
      });
    })
    .get('/sub-brokers/search', auth, (c) => {
      // An empty query finds the whole team, since every text includes the empty one.
      const wanted = (c.req.query('query') ?? '').toLowerCase();
      const found = teamOf(state, c.var.person).filter(
        ({ name, phone }) => name.toLowerCase().includes(wanted) || phone.includes(wanted),
      );
      return c.json({ sub_brokers: found.map(told) });
    })
    .post('/sub-brokers/otp', auth, async (c) => {
      const phone = bare((await c.req.json<{ phone?: string }>()).phone);
      const known = findPerson(state, { phone });
      // The number must have ten characters after `bare`, and belong either to nobody or to
      // somebody free other than the asker.
      const valid = phone.length === 10 && (!known || (known !== c.var.person && isFree(state, known)));
      const say = (code: string): string =>
        `${c.var.person.name} wants you in their team. If you agree, tell them this code: ${code}`;
      // No code goes out to a number that isn't valid. That case is no error: the answer below
      // says `valid: false`, and only a refused code ends in a 400.
      if (valid && !sendCode(state, phone, { digits: CODE_LENGTH, say }))
        return wrong(c, 'This number has had too many codes. Try again later.');
      return c.json({ valid, exists: known !== undefined });
    })
    .post('/sub-brokers', auth, async (c) => {
      const { phone: asked, otp, name, email } = await c.req.json<Record<string, string | undefined>>();
      const phone = bare(asked);
      const known = findPerson(state, { phone });
      // Asked again although the code's route did so, because the person may have joined another
      // team in between. All these checks come before the code is taken.
      if (known && !isFree(state, known)) return wrong(c, 'They can’t join your team');
      if (!known && !name) return wrong(c, 'A name is missing');
      // Name and e-mail address matter only for a new account; those of a known person stay as
      // they are.
      if (!known && email && findPerson(state, { email }))
        return wrong(c, 'This e-mail address belongs to somebody else');
      if (!takeCode(state, phone, otp)) return wrong(c, 'This code isn’t right', 401);
      const { city, sellsIn } = c.var.person;
      // A new member takes over the asker's cities and becomes a broker.
      const person = known ?? signUp(state, phone, { name, email, city, sellsIn, role: 'broker' });
      joinTeam(state, c.var.person, person);
      return c.json(told(person));
    })
    .post('/sub-brokers/removal', auth, async (c) => {
      const asked = await c.req.json<{ child_profile_uuid?: string; new_profile_uuid?: string }>();
      const team = teamOf(state, c.var.person);
      const person = team.find(({ uuid }) => uuid === asked.child_profile_uuid);
      // The asker can take over the listings as well as anybody in the team, but the one who
      // leaves can't, which the check below ensures.
      const successor = [c.var.person, ...team].find(({ uuid }) => uuid === asked.new_profile_uuid);
      if (!person || !successor || successor === person)
        return wrong(c, 'Somebody of your team must take over the listings');
      leaveTeam(state, c.var.person, person, successor);
      return c.json({ message: `${person.name} has left your team` });
    })
    .get('/sub-brokers/leads', auth, (c) =>
      leftOf(state, c.var.person).some(({ uuid }) => uuid === c.req.query('child_profile_uuid'))
        ? c.json({ message: `Sent to ${c.var.person.email}` })
        : wrong(c, 'They have never worked for you'),
    )
    .get('/sub-brokers/slots', auth, (c) => c.json({ data: sharesOf(state, c.var.person) }))
    .post('/sub-brokers/slots', auth, async (c) => {
      const { slot_caps: caps } = await c.req.json<{ slot_caps: Parameters<typeof shareOut>[2] }>();
      // `shareOut` returns a problem or nothing. A problem is answered with status 200 and
      // `success: false`, unlike the refusals of `wrong`.
      const problem = shareOut(state, c.var.person, caps);
      return c.json({ data: problem ? { success: false, errors: [problem] } : { success: true } });
    })
    .post('/listings/:id/reassignment', auth, async (c) => {
      const asked = await c.req.json<{ new_profile_uuid?: string; service?: string }>();
      const listing = findListing(state, c.var.person, c.req.param('id'), asked.service);
      const successor = [c.var.person, ...teamOf(state, c.var.person)].find(
        ({ uuid }) => uuid === asked.new_profile_uuid,
      );
      if (!listing || !successor)
        return c.json({ data: { success: false, errors: ['They can’t look after this listing'] } });
      // The request names the successor by uuid, but the listing keeps the seller's id.
      listing.seller = successor.id;
      return c.json({ data: { success: true } });
    });
};
