import { recordsIn, textsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberIn, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

export interface BrokerCity {
  readonly uuid: string;
  readonly name: string;
  readonly label: string;
  readonly id?: number;
}

/** For how many days packages are sold in each city, by its uuid. */
export type DaysConfig = Readonly<Record<string, readonly number[]>>;

/** Packages of one kind. Their fields are the back end's. */
export interface PackageGroup {
  readonly packageCategory: string;
  readonly packages: readonly AnswerFields[];
}

export const readBrokerCities = (value: unknown): BrokerCity[] =>
  recordsIn(value).flatMap((city) => {
    const [uuid, name] = [textOf(city.uuid), textOf(city.name)];
    return uuid ? [{ uuid, name, label: textOf(city.label) || name, id: numberIn(city.id) }] : [];
  });

export const parseDaysConfig = (value: unknown): DaysConfig =>
  Object.fromEntries(
    Object.entries(fieldsOf(value)).map(([city, days]) => [
      city,
      (Array.isArray(days) ? days : []).flatMap((count) => numberIn(count) ?? []),
    ]),
  );

export const parseBrokerPacksResponse = (answer: unknown): PackageGroup[] =>
  recordsIn(fieldsOf(answer).packageGroups).map((group) => ({
    packageCategory: textOf(group.packageCategory),
    packages: recordsIn(group.packages),
  }));

/** The heads of the packages take them in turn. */
export const parsebrokerPacksHeaderColor = (answer: unknown): string[] =>
  textsIn(fieldsOf(answer).headerColors);
