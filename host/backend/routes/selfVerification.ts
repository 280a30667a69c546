/*
 * Lets a seller prove a listing by photos, and takes the reports, reminders and figures around
 * that. `start` hands out a token; `changePlace`, `takePhoto` and `finish` find their verification
 * by it, and `finish` brings the verdict to the listing, at once or through a timer. What they
 * share lies in one desk that comes from `state.own`. Reports go another way: their pictures have
 * to arrive through `takeIssueImage` before `takeAnswers` accepts answers that name them.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { cityNamed, distance } from '../data/cities';
import { LOCALITIES, MORE_LOCALITIES } from '../data/places';
import { REPORT_QUESTIONS } from '../data/selfVerification';
import type { SellerListing } from '../data/sellerListings';
import { keepPhoto, photoNamed } from '../keptPhotos';
import { refuse } from '../loggedIn';
import { factsOf } from '../sellerListingFacts';
import { listingRecord } from '../sellerListingRecords';
import { allListings, findListing, isLive, listingsOf, sellerUuid, signedIn } from '../sellerListings';
import type { State } from '../state';
import { sendTextMessage } from '../textMessages';

export const choices: ChoiceTable = {
  selfVerification: {
    title: 'Photos that verify a listing',
    options: {
      '': 'pass after half a minute',
      passed: 'pass at once',
      refused: 'are refused after a look',
      unusable: 'can’t be used: the seller is told at once',
    },
  },
  selfVerificationPhoto: {
    title: 'While they go up',
    options: { '': 'all arrive', lost: 'the fifth gets lost, the first time' },
  },
};

interface Point {
  latitude: number;
  longitude: number;
}
/**
 * `file` is the name under which the photo is kept, and it is by this name that a picture sent
 * twice is recognised.
 */
interface SentImage {
  id: string;
  file: string;
  room: string;
  place: Point;
  takenAt: number;
}
/**
 * What a token stands for. `place` begins as the home's own point and moves when the seller names
 * the locality. `images` holds each kept file once, so it can be shorter than `tries`.
 */
interface Verification {
  token: string;
  listing: SellerListing;
  place: Point;
  images: SentImage[];
  /** How many were sent, also those that got lost. */
  tries: number;
  /** The photos were taken. Who asks again, as the answer got lost, is told the same. */
  isTaken?: boolean;
}

/**
 * In milliseconds: how long a listing stays in progress when the choice is left at its default.
 */
const LOOK = 30_000;
const FIFTH = 5;
/** In kilometres. */
const NEAR = 5;
const MOST_NEARBY = 5;
/** So many verified listings bring so many credits. */
const REWARDED = 3;
const CREDITS = 5;
/** Half a kilometre, in degrees. */
const NEXT_STREET = 500 / 111_195;

/**
 * `last` is the newest verification, from which the host page learns where to put the phone. The
 * lists gather what was sent in.
 */
const createDesk = () => ({
  verifications: new Map<string, Verification>(),
  last: undefined as Verification | undefined,
  issueImages: [] as { md5: string; listing: string }[],
  refusedImages: [] as object[],
  answers: [] as object[],
  reminders: [] as object[],
});

const isVerified = (listing: SellerListing): boolean => factsOf(listing).isVerified;
const pointOf = ({ home: { latitude, longitude } }: SellerListing): Point => ({ latitude, longitude });

/**
 * Both verdicts overwrite the status that `finish` has set. A rejection leaves the home's flags as
 * they are.
 */
const decide = (listing: SellerListing, verdict: 'SELF_VERIFIED' | 'VERIFICATION_REJECTED'): void => {
  listing.verification = verdict;
  // Seekers see the mark on the home itself.
  if (verdict === 'SELF_VERIFIED') listing.home.flags.add('is_verified');
};

/**
 * The type id is one above the number of bedrooms: 4 gives 3. A missing id counts as 2 and gives
 * 1, and the lower bound turns an id of 1 into one bedroom rather than none.
 */
const bedroomsOf = ({ home }: SellerListing): number => Math.max(1, (home.apartment_type_id ?? 2) - 1);

/** Takes the photos by which sellers prove that their listings are real. */
export const selfVerification = (state: State) => {
  const desk = () => state.own(createDesk);
  // A missing token becomes the text `undefined`, which no UUID equals, so the lookup finds
  // nothing and the caller answers with `gone`.
  const verificationOf = (token: unknown): Verification | undefined =>
    desk().verifications.get(String(token));
  const gone = (c: Context) => c.json({ message: 'This verification has ended. Please start again.' }, 404);

  const start = async (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const { listing_id: id, service } = await c.req.json<{ listing_id?: string; service?: string }>();
    const listing = findListing(state, person, id, service);
    // Also before it is paid for or approved.
    if (!listing || !['ACTIVE', 'PENDING'].includes(listing.status))
      return c.json({ message: 'Only a listing that is online can be verified' }, 404);
    // The map and `last` hold this same object, so what later steps change shows in both. Who
    // starts again gets a new token; the earlier one goes on working, as nothing takes it out of
    // the map.
    const verification = { token: randomUUID(), listing, place: pointOf(listing), images: [], tries: 0 };
    desk().verifications.set(verification.token, verification);
    desk().last = verification;
    // `unlocked` tells whether one more verified listing completes a set of three. With 2 or 5
    // verified ones the remainder is 2, and the answer is 5 credits; with 0, 1 or 3 it is 0.
    return c.json({
      listing: {
        bedrooms: bedroomsOf(listing),
        bathrooms: listing.home.toilets,
        apartment_type_id: listing.home.apartment_type_id,
        title: `${factsOf(listing).size} ${factsOf(listing).type}`,
        locality: listing.home.locality.name,
        city_uuid: cityNamed(listing.home.locality.city).uuid,
      },
      start_coordinates: verification.place,
      token: verification.token,
      credit_count: {
        unlocked:
          listingsOf(state, person).filter(isVerified).length % REWARDED === REWARDED - 1 ? CREDITS : 0,
        is_unpaid_listing: !listing.isPaid,
      },
      share_link: addressOf(c, `seller-site/self-verification?listing=${listing.id}`),
      link_token: `link-${listing.id}`,
    });
  };

  /** It looks for the house in the locality that the seller names: here it always lies a street away. */
  const changePlace = async (c: Context) => {
    const sent = await c.req.json<{ token?: string; locality_uuid?: string }>();
    const verification = verificationOf(sent.token);
    if (!verification) return gone(c);
    const locality = [...LOCALITIES, ...MORE_LOCALITIES].find(({ id }) => id === sent.locality_uuid);
    const { home } = verification.listing;
    // An unknown locality has no city to compare, so this check turns it away together with one in
    // another city.
    if (locality?.city !== home.locality.city)
      return c.json({ message: `This property is in ${home.locality.city}` }, 400);
    // Reckoned from the home's own point and not from `verification.place`, so that naming a
    // locality again doesn't move the place further. The step is about 0.0045 degrees to the
    // north.
    const { latitude, longitude } = pointOf(verification.listing);
    verification.place = { latitude: latitude + NEXT_STREET, longitude };
    return c.json({ start_coordinates: verification.place });
  };

  const takePhoto = async (c: Context) => {
    const sent = await c.req.parseBody();
    const verification = verificationOf(sent.token);
    if (!verification) return gone(c);
    // Counted before the checks below, so lost and empty uploads take a number too. That is why
    // the fifth gets lost only once: when it is sent again, it is the sixth.
    verification.tries += 1;
    const { photo } = sent;
    const isLost = state.choice('selfVerificationPhoto') === 'lost' && verification.tries === FIFTH;
    if (isLost) return c.json({ message: 'The photo got lost' }, 502);
    // A missing field and a plain text in its place both fail the `instanceof` test, and an empty
    // file fails by its size.
    if (!(photo instanceof File) || !photo.size) return c.json({ message: 'There is no photo' }, 400);
    const file = keepPhoto(state, new Uint8Array(await photo.arrayBuffer()));
    // A photo whose file is known already gets the id of the first upload, and keeps that upload's
    // room, place and time. Sending again after a lost answer therefore adds no second image.
    const known = verification.images.find((image) => image.file === file);
    const image = known ?? {
      id: randomUUID(),
      file,
      room: String(sent.room_type),
      place: { latitude: Number(sent.latitude), longitude: Number(sent.longitude) },
      takenAt: Number(sent.taken_at),
    };
    if (!known) verification.images.push(image);
    return c.json({ image_id: image.id });
  };

  const finish = async (c: Context) => {
    const sent = await c.req.json<{ token?: string; image_ids?: string[] }>();
    const verification = verificationOf(sent.token);
    if (!verification) return gone(c);
    const { listing, images } = verification;
    // Only images that came in under this token count. Foreign ids fall away, and a missing list
    // leaves none.
    const used = images.filter(({ id }) => sent.image_ids?.includes(id));
    const taken = { status: 200, message: 'Your photos are being looked at.' };
    // Has to come before the timer is set, or a repeated request would start a second one.
    if (verification.isTaken) return c.json(taken);
    const choice = state.choice('selfVerification');
    // The refusal stands in the body, while the HTTP status stays 200. As `isTaken` isn't set yet,
    // the seller can send other photos and finish again with the same token.
    if (!used.length || choice === 'unusable')
      return c.json({ status: '400', message: 'We can’t see the rooms on your photos.' });
    verification.isTaken = true;
    // Set before the choice is looked at, since `decide` overwrites it. By default the listing
    // stays like this until the timer fires, and `unref` keeps that timer from holding the process
    // open.
    listing.verification = 'SELF_VERIFICATION_IN_PROGRESS';
    if (choice === 'passed') decide(listing, 'SELF_VERIFIED');
    else if (choice === 'refused') decide(listing, 'VERIFICATION_REJECTED');
    else setTimeout(() => decide(listing, 'SELF_VERIFIED'), LOOK).unref();
    return c.json(taken);
  };

  const takeIssueImage = async (c: Context) => {
    const { image, md5, listing_id: listing } = await c.req.parseBody();
    if (!(image instanceof File) || !image.size) return c.json({ message: 'There is no picture' }, 400);
    const name = keepPhoto(state, new Uint8Array(await image.arrayBuffer()));
    // For a whole picture to pass, the name that `keepPhoto` gives must equal the md5 that the
    // sender worked out. The picture has been kept by then, also when it is refused here.
    if (name !== md5) return c.json({ message: 'The picture was damaged on its way' }, 400);
    desk().issueImages.push({ md5: name, listing: String(listing) });
    return c.json({ message: 'OK' });
  };

  const takeRefused = async (c: Context) => {
    const sent = await c.req.json<{ token?: string; images?: object[] }>();
    if (!verificationOf(sent.token)) return gone(c);
    desk().refusedImages.push(...(sent.images ?? []));
    return c.json({ message: 'OK' });
  };

  const takeAnswers = async (c: Context) => {
    const sent = await c.req.json<{ images?: string[] }>();
    // One unknown picture turns the whole answer away, and nothing is stored. The HTTP status is
    // 200 in both cases, so the caller has to read the message.
    if ((sent.images ?? []).some((md5) => !photoNamed(state, md5)))
      return c.json({ message: 'One of the pictures hasn’t arrived' });
    desk().answers.push(sent);
    return c.json({ message: 'OK' });
  };

  const remind = async (c: Context) => {
    if (!signedIn(c, state)) return refuse(c);
    const sent = await c.req.json<{
      listing_id?: string;
      link_share_number?: string;
      property_visit_date?: string;
    }>();
    // Exactly ten digits, without spaces or a country code; a missing number becomes an empty text
    // and fails as well. The 422 is found in the body only, the response itself goes out as 200.
    if (!/^\d{10}$/.test(sent.link_share_number ?? ''))
      return c.json({ data: { status: 422, message: 'This is no phone number' } });
    desk().reminders.push(sent);
    const link = addressOf(c, `seller-site/self-verification?listing=${sent.listing_id}`);
    sendTextMessage(state, `Verify your property on ${sent.property_visit_date}: ${link}`);
    return c.json({ data: { status: 200 } });
  };

  /** Other listings of the same seller around there that nobody has verified. */
  const nearby = async (c: Context) => {
    const sent = await c.req.json<{ listing_id?: string; lat?: number; lon?: number }>();
    // The seller is found through the listing that was begun, not through a login. An unknown
    // listing leads to no seller, and so to an empty list.
    const begun = allListings(state).find(({ id }) => String(id) === String(sent.listing_id));
    const seller = state.people.find(({ id }) => id === begun?.seller);
    if (!seller || sent.lat === undefined || sent.lon === undefined) return c.json({ listings: [] });
    const here = { latitude: Number(sent.lat), longitude: Number(sent.lon) };
    // The limit is kept in kilometres and compared in metres, hence the thousand: 5 becomes 5000,
    // and a listing at exactly that distance still counts.
    const found = listingsOf(state, seller).filter(
      (listing) =>
        listing.id !== begun?.id &&
        isLive(listing) &&
        !listing.isCommercial &&
        listing.service !== 'pg' &&
        listing.verification === 'UNVERIFIED' &&
        distance(here, pointOf(listing)) <= NEAR * 1000,
    );
    // Takes the first five in the order of `listingsOf`, which aren't necessarily the nearest.
    const listings = found.slice(0, MOST_NEARBY).map((listing) => {
      const record = listingRecord(c, listing, sellerUuid(state, listing));
      return {
        id: record.id,
        service: listing.service,
        title: record.title,
        address: record.street_info,
        formatted_price: record.formatted_price,
        image_url: record.cover_image_url,
      };
    });
    return c.json({ listings, range: NEAR });
  };

  const summary = (c: Context) => {
    const person = signedIn(c, state);
    if (!person) return refuse(c);
    const own = listingsOf(state, person).filter(isLive);
    const verified = own.filter(isVerified);
    // Dividing by 1 when the list is empty gives 0 instead of NaN. Means are rounded before they
    // are compared: 3 and 4 leads give 3.5, which becomes 4.
    const mean = (listings: SellerListing[]): number =>
      Math.round(listings.reduce((sum, { leads }) => sum + leads, 0) / (listings.length || 1));
    const [with_, without] = [mean(verified), mean(own.filter((listing) => !isVerified(listing)))];
    // Means of 9 and 4 give a multiple of 2, as 9 reaches twice 4 and 2.25 is rounded down. Means
    // of 7 and 4 give 0, and so does an unverified mean of 0, which would otherwise be divided by.
    // Rewards count full sets of three: 7 verified listings have earned 2.
    return c.json({
      data: {
        // Nobody boasts of as many.
        leads_multiple: without && with_ >= 2 * without ? Math.floor(with_ / without) : 0,
        average_verified: with_,
        average_unverified: without,
        rewards_earned: Math.floor(verified.length / REWARDED),
        verified_listings: verified.length,
        credits: 10,
        verified_once: verified.filter(({ reposts }) => reposts > 0).length,
        locality_listings: 34,
        locality_brokers: 12,
      },
    });
  };

  const SUPPLY = '/supply/api/v1/self-verifications';
  const FORMS = '/feedback/api/v1/feedback-forms';
  return (
    new Hono()
      .post(SUPPLY, start)
      .post(`${SUPPLY}/location`, changePlace)
      .post(`${SUPPLY}/photos`, takePhoto)
      .post(`${SUPPLY}/finish`, finish)
      .post(`${SUPPLY}/issue-images`, takeIssueImage)
      .post(`${SUPPLY}/refused-images`, takeRefused)
      .post(`${SUPPLY}/reminders`, remind)
      .post(`${SUPPLY}/nearby`, nearby)
      .get(`${SUPPLY}/lead-summary`, summary)
      .get(FORMS, (c) => c.json({ message: REPORT_QUESTIONS }))
      .post(`${FORMS}/answers`, takeAnswers)
      // Only for the host page, which puts the phone there.
      .get('/self-verification-place', (c) => {
        // Before the first `start` there is no `last`, and the answer has no place. The point is
        // the home's own, so `changePlace` doesn't move it.
        const { last } = desk();
        return c.json({ place: last && pointOf(last.listing) });
      })
  );
};
