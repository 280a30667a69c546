/*
 * Lets people change their own profile, role, pictures, locality and password, and shows the
 * public part of profiles to others. The changing routes first turn a login token into a person
 * through personOf, and stop with a refusal if there is none; the token comes from the body, a
 * header or the cookie, depending on the route. An edit runs in two steps: refusalOf looks for
 * whatever stands against it, and only then does change write to the person. The people in the
 * state are edited in place, so a change shows in the next answer.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { bare, findPerson, hasRandomPassword, isPassword, setPassword, type Someone } from '../accountPeople';
import { avatarOf, chooseAvatar } from '../avatars';
import { photoAddress, photoNamed } from '../keptPhotos';
import { refuse } from '../loggedIn';
import { takeCode } from '../loginCodes';
import { page } from '../page';
import { profileAnswer } from '../profiles';
import { personOf, type State } from '../state';
import { citiesByUuid, keepLogo, tell } from '../toldProfiles';
import { askToVerify, verifyEmail } from '../verifiedEmails';

/**
 * Every field is optional, and an absent one leaves what is stored as it was.
 */
interface Changes {
  name?: string;
  email?: string;
  /** For who has only the one that was made for them. */
  password?: string;
  profiles_attributes?: {
    profile_type?: string;
    is_owner?: boolean;
    city_bounding_box_uuids?: string[];
    profile_details?: {
      email_id?: string;
      firm_name?: string;
      in_business_since?: number | string;
      project_name?: string;
      description?: string;
    };
    phone_params?: { phone?: string; otp?: string };
    email_params?: { email?: string; otp?: string };
  };
}

interface PictureEntry {
  status?: 'new' | 'delete';
  name?: string;
  attr_id?: string;
  /** Whose it is. */
  obj_id?: string;
}

const MINUTE = 60_000;
/**
 * The keys are matched exactly, capital letter included. Any other type gives undefined, which the
 * callers take as "keep the present role".
 */
const ROLES: Record<string, Someone['role']> = { Broker: 'broker', Builder: 'builder', Owner: 'owner' };

/** Changes to a login come with the time at which the app sent them, and its seal. */
const isFresh = (c: Context): boolean =>
  Boolean(c.req.header('sp')) && Math.abs(Date.now() - Number(c.req.header('ts'))) < 10 * MINUTE;
/**
 * A request without a time header ends here too: its time becomes NaN, and no comparison with NaN
 * holds.
 */
const stale = (c: Context) => c.json({ message: 'The request is too old' }, 400);

/** The old password lets its person choose another; a first one needs none. */
const savePassword = async (c: Context, state: State) => {
  // Both password routes come through here. The checks go from the person to the time to the
  // passwords, so nothing is stored until all of them have passed.
  const asked = await c.req.json<{ login_auth_token?: string; password?: string; old_password?: string }>();
  const person = personOf(state, asked.login_auth_token);
  if (!person) return refuse(c);
  if (!isFresh(c)) return stale(c);
  if (!asked.password) return c.json({ message: 'A password is missing' }, 400);
  // Only the path tells the two routes apart. An absent old password is compared as an empty
  // string rather than skipped.
  if (c.req.path.endsWith('reset-password') && !isPassword(state, person, asked.old_password ?? ''))
    return c.json({ message: 'This password isn’t right' }, 400);
  setPassword(state, person, asked.password);
  return c.json({ message: 'Your password is changed' });
};

/** What a person tells of themselves, and what others see of it. */
export const profiles = (state: State) => {
  /** What stands against a change, if anything. */
  const refusalOf = (person: Someone, { email, profiles_attributes: profile }: Changes) => {
    // Finding the person themselves is no conflict, so sending one's present number or address
    // again is allowed.
    const isOthers = (found: Someone | undefined): boolean => found !== undefined && found !== person;
    const { phone_params: newPhone, email_params: newEmail } = profile ?? {};
    if (newPhone) {
      // Whether the number is taken is settled before the code is looked at, so a taken number is
      // refused whatever code came with it.
      if (isOthers(findPerson(state, newPhone)))
        return 'This phone number is already registered with another profile';
      if (!takeCode(state, bare(newPhone.phone), newPhone.otp)) return 'Invalid OTP';
    }
    // Unlike a phone number, an address that belongs to someone else can be taken over with a
    // right code. A free address needs no code here; change asks for its confirmation later.
    // Without a code the message names the conflict, with a wrong one it blames the code.
    if (email && isOthers(findPerson(state, { email })) && !takeCode(state, email, newEmail?.otp))
      return newEmail?.otp ? 'Invalid OTP' : 'This e-mail address belongs to another profile';
    return undefined;
  };

  // Call this only after refusalOf has found nothing: it checks no codes itself, and it would take
  // an address from its holder without asking.
  const change = (c: Context, person: Someone, changes: Changes) => {
    const { name, email, password, profiles_attributes: profile } = changes;
    if (name?.trim()) person.name = name.trim();
    // This sets a first password only. For a person who has already chosen one, the field is
    // passed over without an error.
    if (password && hasRandomPassword(state, person)) setPassword(state, person, password);
    if (email && email !== person.email) {
      // Whoever has proved that it is theirs takes it over.
      const holder = findPerson(state, { email });
      // Emptied before the new address is set, so that two people don't hold it at once. The order
      // also matters if the holder found is this same person: the address set last is the one that
      // stays.
      if (holder) holder.email = '';
      person.email = email;
      // An address that came with a code was either checked in refusalOf or belonged to nobody
      // else; without a code the person is asked to confirm it.
      if (!profile?.email_params?.otp) askToVerify(c, state, email);
    }
    if (profile?.phone_params) person.phone = bare(profile.phone_params.phone);
    // is_owner wins over profile_type: with is_owner true and 'Broker' the role becomes 'owner'.
    const role = profile?.is_owner ? 'owner' : ROLES[profile?.profile_type ?? ''];
    if (role) person.role = role;
    const cities = citiesByUuid(profile?.city_bounding_box_uuids);
    // An empty list can't clear the cities; it counts as nothing told.
    if (cities.length) tell(state, person, { cities });
    const { firm_name, in_business_since, project_name, description } = profile?.profile_details ?? {};
    // Compared with undefined, so an empty description is passed on and can clear the old one. The
    // firm, year and project below are tested for being filled, so an empty value leaves them
    // alone.
    if (description !== undefined) tell(state, person, { description });
    if (firm_name) person.firm = firm_name;
    // Some tell a whole date.
    if (in_business_since) person.inBusinessSince = Number(String(in_business_since).slice(0, 4));
    // Of the year above only the first four characters count: '2011-04-01' and 2011 both give
    // 2011.
    if (project_name) person.project = project_name;
  };

  return new Hono()
    .basePath('/login/api/v1')
    .post('/edit-profile', async (c) => {
      const asked = await c.req.json<{ login_auth_token?: string; method?: string; user?: Changes }>();
      const person = personOf(state, asked.login_auth_token);
      if (!person) return refuse(c);
      if (!asked.method && !isFresh(c)) return stale(c);
      // Who changes nothing but the address tells it among the details.
      const user = { email: asked.user?.profiles_attributes?.profile_details?.email_id, ...asked.user };
      // An email sent at the top level overrides the one among the details, since it is spread
      // last. Both steps must get this merged object, or they would judge and store different
      // addresses.
      const refusal = refusalOf(person, user);
      if (refusal) return c.json({ message: refusal }, 400);
      change(c, person, user);
      return c.json({ details: profileAnswer(state, person) });
    })
    .post('/add-profile', async (c) => {
      const asked = await c.req.json<{
        login_auth_token?: string;
        profile_type?: string;
        city_bounding_box_uuids?: string[];
      }>();
      const person = personOf(state, asked.login_auth_token ?? c.req.header('login_auth_token'));
      if (!person) return refuse(c);
      person.role = ROLES[asked.profile_type ?? ''] ?? person.role;
      // Only the first city found is used here, unlike in an edit, which keeps them all.
      const [city] = citiesByUuid(asked.city_bounding_box_uuids);
      if (city) person.sellsIn = city.name;
      return c.json({ message: 'Welcome' });
    })
    .post('/profile-picture', async (c) => {
      const asked = await c.req.json<{ login_auth_token?: string; files?: PictureEntry[] }>();
      const person = personOf(state, asked.login_auth_token);
      if (!person) return refuse(c);
      // Just the first new entry counts, and entries to delete are ignored. If there is none,
      // obj_id stays undefined and fails the comparison with the person's uuid, which gives the
      // 400.
      const { name = '', attr_id, obj_id } = asked.files?.find(({ status }) => status === 'new') ?? {};
      if (!photoNamed(state, name) || obj_id !== person.uuid)
        return c.json({ message: 'A picture is missing' }, 400);
      // Any attr_id other than 'firm_logo', even an absent one, makes the picture the avatar.
      if (attr_id === 'firm_logo') keepLogo(state, person, name);
      else chooseAvatar(state, person, photoAddress(name));
      return c.json({ message: 'The picture is yours' });
    })
    .put('/working-locality', async (c) => {
      // The token runs up to the next semicolon. Without a cookie the match is null, and the empty
      // array leaves token undefined.
      const [, token] = /login_auth_token=([^;]+)/.exec(c.req.header('cookie') ?? '') ?? [];
      const person = personOf(state, token);
      if (!person) return refuse(c);
      const { working_locality_uuid, working_locality_name } = await c.req.json<Record<string, string>>();
      if (!working_locality_uuid || !working_locality_name)
        return c.json({ message: 'A locality is missing' }, 400);
      tell(state, person, { locality: { working_locality_uuid, working_locality_name } });
      return c.json({ message: 'Your locality is changed' });
    })
    .get('/ga-ids', (c) =>
      c.req.query('ga_id') && c.req.query('platform') && c.req.query('source_name')
        ? c.json({ message: 'Registered' })
        : c.json({ message: 'A device is missing' }, 400),
    )
    .get('/profile-details', (c) => {
      const uuids = (c.req.query('profile_uuids') ?? '').split(',');
      // Unknown uuids are left out of the results without an error. The results are keyed by uuid,
      // so the app need not rely on their order.
      const found = state.people.filter(({ uuid }) => uuids.includes(uuid));
      return c.json({
        results: Object.fromEntries(
          found.map((person) => [
            person.uuid,
            { profile_uuid: person.uuid, name: person.name, image_url: avatarOf(state, person) },
          ]),
        ),
      });
    })
    .post('/first-password', (c) => savePassword(c, state))
    .post('/reset-password', (c) => savePassword(c, state))
    .get('/verify-email', (c) => {
      const isThanked = verifyEmail(state, c.req.query('email') ?? '');
      const text = isThanked
        ? 'Thank you: your address is confirmed.'
        : 'This address needs no confirmation.';
      return c.html(page('Your address', html`<h1>${text}</h1>`));
    });
};
