/*
 * Turns a typed sentence into a place and filters by looking for known words and patterns in it.
 * Each part is read on its own, so their order in the text doesn't matter, and what isn't found
 * leaves its filter out or its list empty.
 */
import { cityNamed, SEARCHED_LOCALITIES } from './data/cities';

const UNITS: Readonly<Record<string, number>> = { k: 1000, l: 100_000, cr: 10_000_000 };

/** "under 50 lakh" */
const PRICE = /(under|below|upto|above|over)\s*₹?\s*([\d.]+)\s*(k|l|cr)/;
/**
 * `matchAll` throws without the `g` flag.
 */
const SIZE = /(\d)\s*(bhk|rk)/g;

/** Reads "2 bhk in Baner under 80 lakh": the place of the city that is named, and the filters, in the words of an answer. */
export const readSearch = (typed: string, cityUuid?: string) => {
  const text = typed.toLowerCase();
  // The first match in the list's order wins, not the first in the text.
  const place = SEARCHED_LOCALITIES.find(
    ({ name, city }) => text.includes(name.toLowerCase()) && (!cityUuid || cityNamed(city).uuid === cityUuid),
  );
  // The id is one more than the bedrooms, up to 5: "2 bhk" gives 3, "4 bhk" and "5 bhk" both 5.
  const sizes = [...text.matchAll(SIZE)].map(([, count, kind]) =>
    kind === 'rk' ? 1 : Math.min(5, Number(count) + 1),
  );
  const [, side = '', figure = '', unit = ''] = PRICE.exec(text) ?? [];
  // "under 80 lakh" gives 80 * 100,000 = 8,000,000. Without a match the empty figure becomes 0,
  // which drops the price filter below.
  const price = Number(figure) * (UNITS[unit] ?? 1);
  return {
    templates: place
      ? [
          {
            type: 'locality',
            uuid: place.id,
            polygon_name: place.name,
            display_name: `${place.name}, ${cityNamed(place.city).name}`,
          },
        ]
      : [],
    filters: {
      ...(sizes.length && { bhk_id: sizes.join(',') }),
      ...(price && { [/above|over/.test(side) ? 'min_price' : 'max_price']: String(price) }),
      ...(text.includes('furnished') && { furnished_type_id: text.includes('unfurnished') ? '3' : '1' }),
      ...(text.includes('ready') && { max_age: 0 }),
      amenities: [
        ...(text.includes('gym') ? [2] : []),
        ...(text.includes('lift') ? [3] : []),
        ...(text.includes('pool') ? [4] : []),
      ],
    },
  };
};
