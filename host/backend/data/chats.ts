/*
 * Makes up the inboxes of a few sellers: dialogs with buyers about the sellers' own listings, with
 * messages dated back from a given time. `createTalks` pairs each seller with buyers and homes,
 * and `talk` turns a pair into a dialog and its messages, where the buyer's place in the list
 * decides age, marks and read state. Texts and ids are drawn from seeds, and the caller's `idOf`
 * translates people into chat ids. `groupDataOf` describes which home a dialog is about, and
 * `replyTo` picks a later answer.
 */
import type { Person } from './people';
import { between, chance, pick, uuidOf } from './random';
import type { SellerListing } from './sellerListings';

/** Somebody as the chat knows them. */
export interface ChatPerson {
  id: string;
  full_name: string;
  /** Their profile. */
  login: string;
  custom_data: string;
}

export interface ChatMessage {
  id: string;
  dialogId: string;
  senderId: string;
  body: string;
  dateSent: number;
  attachments: { id: string; type: string | null }[];
  properties: Record<string, string>;
  deliveredIds: string[];
  /**
   * The sender is counted among the readers.
   */
  readIds: string[];
}

export interface Dialog {
  id: string;
  /** Who has begun it. */
  userId: string;
  occupants: string[];
  /** What it says of itself: whose it is, and which home it is about. */
  data: Record<string, unknown>;
}

/** As many as a seller has who gets many enquiries: two pages in the inbox. */
const MANY = 27;
const FEW = 4;
const HOUR = 3_600_000;

const QUESTIONS = [
  'Hi, is this home still available?',
  'Could I see it this weekend?',
  'Is the price negotiable?',
  'How old is the building?',
  'Is there parking for two cars?',
  'Are pets allowed?',
  'Which floor is it on?',
] as const;
const ANSWERS = [
  'Yes, it is. When would you like to see it?',
  'Saturday works. Does 11 in the morning suit you?',
  'A little. Let’s talk when you have seen it.',
  'The society is four years old.',
  'Yes, one covered place comes with it.',
] as const;
const THANKS = [
  'Thank you, that helps.',
  'I’ll talk to my family and come back to you.',
  'Great, see you then!',
] as const;

/** What the other side says when it answers by itself. */
export const replyTo = (seed: string, isSeller: boolean): string =>
  isSeller ? pick(ANSWERS, seed) : pick(THANKS, seed);

/**
 * One group for each buyer, seller and listing: buyer a, seller b, type t and listing 12 give
 * tavreno_a_b_t_12. The same pair gets another group for another home.
 */
export const clientGroupIdOf = (buyer: Person, seller: Person, { id, home }: SellerListing): string =>
  `tavreno_${buyer.uuid}_${seller.uuid}_${home.type}_${id}`;

export const groupDataOf = (buyer: Person, seller: Person, listing: SellerListing) => ({
  class_name: 'TavrenoGroup',
  clientGroupId: clientGroupIdOf(buyer, seller, listing),
  sellerId: seller.uuid,
  buyerId: buyer.uuid,
  propertyId: String(listing.id),
  propertyType: listing.home.type,
});

/** How some dialogs stand, by their places: the others are usual ones. */
const marksOf = (index: number): Record<string, unknown> => {
  // Places 5, 14 and 23 in an inbox of 27. A seller with four chats never gets this far, but does
  // have the marks of places 2 and 3.
  if (index % 9 === 5) return { isSellerArchived: true };
  if (index === 2) return { isPropertySold: true };
  if (index === 3) return { isAutoCreatedChat: true };
  if (index === 7) return { isChatDisabled: true };
  return {};
};

interface Talk {
  dialog: Dialog;
  messages: ChatMessage[];
}

const talk = (
  seller: Person,
  buyer: Person,
  listing: SellerListing,
  index: number,
  now: number,
  idOf: (person: Person) => string,
): Talk => {
  // The dashes go first, so that 24 characters of the id itself remain.
  const id = uuidOf('dialog', seller.id, buyer.id, index).replaceAll('-', '').slice(0, 24);
  const [sellerId, buyerId] = [idOf(seller), idOf(buyer)];
  const marks = marksOf(index);
  // In these two kinds the seller begins and nobody has answered, so there is one message only.
  const isGreeting = marks.isChatDisabled === true || marks.isAutoCreatedChat === true;
  // Places are 7 hours apart and the drawn part is 300 minutes, or 5 hours, at most. A higher
  // place is therefore always older, and the dialogs come out newest first.
  const last = now - index * 7 * HOUR - between(1, 300, id) * 60_000;
  // Among the first ten places all but 3 and 7 have something unread.
  const isUnread = !isGreeting && index < 10;
  // One text or three, never two: the buyer has the even places and so the last word, which makes
  // the unread message one that the seller has to read.
  const texts = isGreeting
    ? ['Hello, you looked for a home like mine. Would you like to chat?']
    : [pick(QUESTIONS, id), pick(ANSWERS, id), pick(THANKS, id)].slice(0, chance(id, 'length') < 0.4 ? 1 : 3);
  // Messages are 11 minutes apart and end at `last`: three of them lie 22, 11 and 0 minutes before
  // it.
  const messages = texts.map((body, place): ChatMessage => {
    const isSellers = isGreeting || place % 2 === 1;
    const senderId = isSellers ? sellerId : buyerId;
    const isLast = place === texts.length - 1;
    return {
      id: uuidOf(id, place).replaceAll('-', '').slice(0, 24),
      dialogId: id,
      senderId,
      body,
      dateSent: last - (texts.length - 1 - place) * 11 * 60_000,
      attachments: [],
      properties: {},
      deliveredIds: [sellerId, buyerId],
      readIds: isLast && isUnread ? [senderId] : [sellerId, buyerId],
    };
  });
  return {
    dialog: {
      id,
      userId: isGreeting ? sellerId : buyerId,
      occupants: [sellerId, buyerId],
      data: { ...groupDataOf(buyer, seller, listing), ...marks },
    },
    messages,
  };
};

/** One seller has a full inbox, others a few chats. */
export const createTalks = (
  people: readonly Person[],
  listings: readonly SellerListing[],
  now: number,
  idOf: (person: Person) => string,
): Talk[] => {
  const seekers = people.filter(({ role, name }) => role === 'tenant' && name);
  // They fill up the inbox when there are fewer tenants than chats wanted.
  const others = people.filter(({ role, name }) => role !== 'tenant' && name);
  const counts: [id: string, count: number][] = [
    ['farah-siddiqui', MANY],
    ['arjun-mehta', FEW],
    ['vikram-shetty', FEW],
    // She doesn’t pay, and has some to answer.
    ['ananya-khan', 12],
  ];
  return counts.flatMap(([id, count]) => {
    const seller = people.find((person) => person.id === id);
    const own = listings.filter(({ seller: of, service }) => of === id && service !== 'pg');
    // A seller who is unknown, or has nothing but PG listings, gets no dialogs instead of an
    // error.
    if (!seller || !own.length) return [];
    const askers = [...seekers, ...others].filter((person) => person !== seller);
    // Fewer askers than `count` simply give fewer chats. With three homes, the places 0 to 4 ask
    // for homes 0, 0, 1, 2 and 0.
    return askers.slice(0, count).map((buyer, index) =>
      // Two of them ask for the same home.
      talk(seller, buyer, own[Math.max(0, index - 1) % own.length] as SellerListing, index, now, idOf),
    );
  });
};
