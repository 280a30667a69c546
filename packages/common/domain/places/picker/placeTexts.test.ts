/*
 * Checks the wording of prices, distances and headings, the marking of typed text, the rules for
 * joining places and the order of the popular cities. Most cases are pure input and output. The
 * last test changes a list kept by its module, so its steps depend on their order.
 */
import { getPopularCities, updatePopularCities } from '../../cities/popularCities';
import { joinPlaces } from './joinPlaces';
import { distanceText, placePrice, placesHeading, transformSearchResults } from './placeTexts';

// Covers the shapes a price may have: an object with a number or a formatted text, a plain text,
// and nothing at all. A missing unit falls back to the unit of area.
test.each([
  [{ value: 12_500, unit: 'sqft' }, '₹12.5 k /sq.ft.'],
  [{ value: '₹ 1,50,000' }, '₹1.5 l /sq.ft.'],
  [{ value: 9000, unit: 'bedroom' }, '₹9.0 k /bedroom'],
  ['Price On Request', 'Price On Request'],
  ['9,200', '₹9,200 /sq.ft.'],
  [undefined, 'Price Not Available'],
])('a price of %j', (price, text) => {
  expect(placePrice(price)).toBe(text);
});

test('what was typed stands out, whatever its signs and capitals', () => {
  // Keeps only the parts marked as typed, so an empty result means that nothing stands out.
  const typedIn = (text: string, search: string) =>
    transformSearchResults(text, search).flatMap((part) => (part.isTyped ? [part.text] : []));
  expect(typedIn('Baner (West), baner', 'baNER ')).toEqual(['Baner', 'baner']);
  // Brackets and dots must match as plain characters; read as a pattern, the brackets would form a
  // group and drop out of the match.
  expect(typedIn('Baner (West).', '(west).')).toEqual(['(West).']);
  expect(typedIn('Baner', '')).toEqual([]);
});

test.each([
  ['0.0', 'near to Baner'],
  [2.5, '2.5 KM from Baner'],
])('a distance of %p', (distance, text) => {
  expect(distanceText(distance, 'Baner')).toBe(text);
});

// The commercial case shows that isCommercial outweighs both the service name and the landmarks.
test.each([
  [{ name: 'buy' }, true, 'Select Locality or Landmark for Buy in '],
  [{ name: 'pg' }, true, 'Select Locality or Landmark in '],
  [{ name: 'buy', isCommercial: true }, true, 'Select Locality in '],
])('the heading for %j', (service, hasLandmarks, text) => {
  expect(placesHeading(service, hasLandmarks)).toBe(text);
});

test('a project is searched alone, and one landmark beside localities', () => {
  const [one, other, project] = [
    { uuid: 'a', type: 'EST' },
    { uuid: 'b', type: 'EST' },
    { uuid: 'c', type: 'project' },
  ];
  const locality = { uuid: 'd', type: 'POLY' };
  // The new landmark replaces the old one and the locality stays.
  expect(joinPlaces([locality, one], other)).toEqual([locality, other]);
  expect(joinPlaces([locality, one], project)).toEqual([project]);
  // A project gives way to whatever is picked after it.
  expect(joinPlaces([project], locality)).toEqual([locality]);
  expect(joinPlaces([locality], locality)).toEqual([locality]);
});

test('a city comes to the head of the popular ones', () => {
  const names = () => getPopularCities().map(({ name }) => name);
  // Taken before any change, so that the later checks compare with the same objects.
  const [mumbai, bengaluru] = getPopularCities();
  updatePopularCities(mumbai);
  expect(getPopularCities()[0]).toBe(mumbai);
  updatePopularCities(bengaluru);
  updatePopularCities({ name: 'Nashik', uuid: 'nashik' });
  // The latest update stands first: Bengaluru went ahead of Mumbai, then Nashik ahead of both.
  expect(names().slice(0, 3)).toEqual(['Nashik', 'Bengaluru', 'Mumbai']);
  expect(getPopularCities()).toHaveLength(13);
  // The city was passed without a city_id and gets its uuid as one.
  expect(getPopularCities()[0]).toMatchObject({ city_id: 'nashik' });
});
