import { PROPERTY_TYPE, SERVICE_TYPE } from '../../shared/constants/vocabulary';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { changeLocation, type PickedPlace, type SearchedService } from './placeActions';

const CODES: Readonly<Record<string, string>> = {
  builder: PROPERTY_TYPE.DEVELOPER_UC,
  polygon: PROPERTY_TYPE.POLYGON_UC,
  establishment: PROPERTY_TYPE.ESTABLISHMENT_UC,
};

/** How a search calls a kind of place. */
export const superTypeCode = (superType: unknown): string | undefined => CODES[textOf(superType)];

/** Flatmates are sought among homes to rent, but have cities and addresses of their own. */
export const serviceKey = (service: SearchedService | null | undefined): string =>
  service?.isFlatmates ? SERVICE_TYPE.FM_LC : (service?.name ?? '');

/** The place at a point becomes one to search in. */
export const searchAt = (answer: unknown) => {
  const { uuid, name, type, super_type: superType } = fieldsOf(answer);
  return changeLocation({
    uuid: textOf(uuid),
    label: textOf(name),
    regionType: textOf(type),
    type: superTypeCode(superType),
  });
};

/** Whether plots are sought: then a picked place also chooses their property type. */
export const showPlotContent = (isPlotSelected: boolean | undefined): boolean => Boolean(isPlotSelected);

/** The places that a city's seekers of this service pick most. */
export const parsePopularLocalities = (answer: unknown, service: string): PickedPlace[] => {
  const told = Array.isArray(answer) ? answer : (fieldsOf(answer).data ?? fieldsOf(answer)[service]);
  if (!Array.isArray(told)) return [];
  return told.map(fieldsOf).flatMap((place) => {
    const uuid = textOf(place.uuid);
    if (!uuid) return [];
    return {
      uuid,
      label: textOf(place.display_name) || textOf(place.name),
      type: superTypeCode(place.super_type) ?? PROPERTY_TYPE.POLYGON_UC,
      regionType: textOf(place.type) || PROPERTY_TYPE.LOCALITY_LC,
      price: place.price,
    };
  });
};
