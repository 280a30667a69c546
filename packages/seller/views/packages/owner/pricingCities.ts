import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** The cities that prices and banners are asked for. */
export const getPricingCities = (cities: readonly unknown[] = []): string =>
  cities
    .map((city) => textOf(fieldsOf(city).uuid))
    .filter(Boolean)
    .join(',');
