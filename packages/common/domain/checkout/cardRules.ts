// How every card form of the app takes and judges a new card.

export const fieldLengths = {
  cvv3: 3,
  cvv4: 4,
  minCardNumLength: 12,
  /** Until the card's network is known. */
  defaultCardNumLength: 16,
  /** MM/YY */
  dateLength: 5,
  /** MM/YYYY: nobody types it, but it is pasted. */
  pastedDateLength: 7,
} as const;

export const removeNonNumber = (text: string): string => text.replace(/\D/g, '');

// The number

/** Parts a text by blanks at these places. */
export const addGaps = (text = '', cuts: readonly number[] = [4, 8, 12, 16]): string =>
  [0, ...cuts]
    .map((start, index) => text.slice(start, cuts[index]))
    .filter((piece) => piece !== '')
    .join(' ');

/** How many characters a number of so many digits takes with its gaps. */
export const lengthWithGaps = (digits: number): number => digits + Math.ceil(digits / 4) - 1;

const NETWORK_LENGTHS: Readonly<Record<string, number>> = {
  amex: 15,
  'american express': 15,
  diners: 14,
  dicl: 14,
};

/** How many digits the cards of a network have. */
export const getCardNetworkLength = (network = ''): number =>
  NETWORK_LENGTHS[network.toLowerCase()] ?? fieldLengths.defaultCardNumLength;

/** Every card number ends in a digit that checks the others. */
export const isValidCardNumber = (number: string): boolean => {
  const digits = [...removeNonNumber(number)].reverse().map(Number);
  if (digits.length < fieldLengths.minCardNumLength) return false;
  const sum = digits.reduce((total, digit, index) => {
    const value = index % 2 === 1 ? digit * 2 : digit;
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum > 0 && sum % 10 === 0;
};

// The expiry

const EXPIRY = /^(0[1-9]|1[0-2])\/\d{2}$/;

/** The month of the expiry lies before this one. A card holds to the end of its month. */
export const isPastMMYY = (expiry: string): boolean => {
  const [month = NaN, year = NaN] = expiry.split('/').map(Number);
  const now = new Date();
  return (2000 + year) * 12 + month < now.getFullYear() * 12 + now.getMonth() + 1;
};

/** A whole MM/YY that hasn't passed. */
export const isUsableExpiry = (expiry: string): boolean => EXPIRY.test(expiry) && !isPastMMYY(expiry);

/** Typed digits as MM/YY: the slash comes with the second one. A pasted or filled-in year may be whole. */
export const formatExpiry = (typed: string): string => {
  const digits = removeNonNumber(typed)
    .replace(/^(\d\d)20(\d\d)$/, '$1$2')
    .slice(0, 4);
  return digits.length < 2 ? digits : `${digits.slice(0, 2)}/${digits.slice(2)}`;
};

/** What an expiry becomes by typing. Who erases the slash erases the digit before it, or it would come back. */
export const typeExpiry = (typed: string, before = ''): string =>
  removeNonNumber(typed).length === 2 && before.length === 3 ? before.slice(0, 1) : formatExpiry(typed);

// The rest

const HOLDER_NAME = /^[A-Za-z ]+$/;

export const isHolderName = (name: string): boolean => HOLDER_NAME.test(name) && name.trim().length > 2;

export const isCvv = (cvv = ''): boolean => cvv.length >= fieldLengths.cvv3 && /^\d+$/.test(cvv);

/** How many digits the CVV of a network's cards may have: as long as it isn't known, the most. */
export const getCvvLength = (network?: string): number =>
  !network || getCardNetworkLength(network) === 15 ? fieldLengths.cvv4 : fieldLengths.cvv3;
