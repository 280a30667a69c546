import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { numberIn } from '@tavreno/common/shared/utilities/answerFields';

/** How many letters must be typed, lost or changed to make one text of the other. */
const distance = (one: string, other: string): number => {
  let row = Array.from({ length: other.length + 1 }, (_item, index) => index);
  for (const [at, letter] of [...one].entries()) {
    const next = [at + 1];
    for (let index = 0; index < other.length; index += 1)
      next.push(
        Math.min(
          (next[index] ?? 0) + 1,
          (row[index + 1] ?? 0) + 1,
          (row[index] ?? 0) + (other[index] === letter ? 0 : 1),
        ),
      );
    row = next;
  }
  return row.at(-1) ?? 0;
};

/** How well a text fits the beginning of a name, or of one of its words: 1 when letter for letter. */
const fitOf = (name: string, text: string): number => {
  const starts = [0, ...[...name.matchAll(/ /g)].map(({ index }) => index + 1)];
  const lengths = [text.length - 1, text.length, text.length + 1];
  const distances = starts.flatMap((start) =>
    lengths.map((length) => distance(text, name.slice(start, start + length))),
  );
  return 1 - Math.min(...distances) / text.length;
};

/** Finds a city also when its name is mistyped. */
export const matchCity = (
  name: string,
  text: string,
  threshold: number,
): { isCity: boolean; matches: number } => {
  const matches = fitOf(name.toLowerCase(), text.toLowerCase());
  return { isCity: matches > threshold, matches };
};

const classOf = ({ city_classification: rank }: CityRecord): number => numberIn(rank) ?? Infinity;

/** The cities that are meant, the likeliest first; all of them, when none seems to be. */
export const searchCities = (cities: readonly CityRecord[], typed: string): readonly CityRecord[] => {
  const text = typed.trim().replaceAll(/\s{2,}/g, ' ');
  if (!text) return cities;
  const found = cities
    .map((city) => ({ city, ...matchCity(city.name ?? '', text, 0.5) }))
    .filter(({ isCity }) => isCity)
    .sort((one, other) => other.matches - one.matches || classOf(one.city) - classOf(other.city));
  return found.length ? found.map(({ city }) => city) : cities;
};

/** The same without mercy: only what begins so. */
export const citiesFrom = (cities: readonly CityRecord[], typed: string): readonly CityRecord[] =>
  cities.filter(({ name }) => name?.toLowerCase().startsWith(typed.toLowerCase()));
