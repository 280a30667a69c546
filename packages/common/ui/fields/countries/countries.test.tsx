/*
 * Guards the country list and the picker built on it. The first two tests check the data: ids,
 * names and which country a dial code finds. The last one renders the picker, presses a country
 * and follows the calls it makes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SectionList } from 'react-native';
import { CountryCodePicker } from './CountryCodePicker';
import { COUNTRY_LIST, countryOfDialCode } from './COUNTRY_LIST';

const nameOf = (id: number) => COUNTRY_LIST.find((country) => country.id === id)?.name;

test('the countries keep their numbers', () => {
  // The set's size equals the length only if no id repeats. Ids have gaps: 129 countries, yet one
  // is numbered 139.
  expect([COUNTRY_LIST.length, new Set(COUNTRY_LIST.map(({ id }) => id)).size]).toEqual([129, 129]);
  expect([1, 2, 62, 75, 102, 132, 133, 139].map(nameOf)).toEqual([
    'India',
    'Afghanistan',
    'Japan',
    'Macedonia',
    'Qatar',
    'United States',
    'Uruguay',
    'Zimbabwe',
  ]);
});

test('a shared dial code stands for the first country that has it', () => {
  expect(['+91', '+1', '+44', '+7', '+999'].map((code) => countryOfDialCode(code)?.url_name)).toEqual([
    'in',
    'us',
    'gb',
    'kz',
    undefined,
  ]);
});

test('the picker lists five countries first, hands back the choice and closes', () => {
  // Both callbacks write to one array, so their order can be checked as well.
  const calls: unknown[] = [];
  render(
    <CountryCodePicker
      goBack={() => calls.push('back')}
      setCountryCode={(code, { name }) => calls.push([code, name])}
    />,
  );
  // The split is read from the list's props, as a list need not render all its rows at once.
  const sections = screen.UNSAFE_getByType(SectionList).props.sections as { title: string; data: object[] }[];
  expect(sections.map(({ title, data }) => [title, data.length])).toEqual([
    ['Top Countries', 5],
    ['All Countries', 124],
  ]);
  expect(sections[1]?.data[0]).toMatchObject({ name: 'United States' });
  fireEvent.press(screen.getByText('United Kingdom'));
  expect(calls).toEqual([['+44', 'United Kingdom'], 'back']);
});
