import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

export interface Amenity extends AnswerFields {
  amenity: string;
  display_name: string;
  icon_url: string;
  /** "Integer" for one that is counted. */
  type: string;
  /** How many there can be. */
  limit: unknown;
}

export interface AmenitySection {
  title: string;
  key: string;
  data: readonly Amenity[];
}

const itemsIn = (list: unknown): readonly AnswerFields[] => (Array.isArray(list) ? list.map(fieldsOf) : []);

/** Those that can be told of the flat and of its society, in the order of `eligible`. */
export const getFilteredAmenities = (
  config: AnswerFields = {},
  eligible: AnswerFields = {},
): readonly AmenitySection[] => {
  const asked = Object.entries(eligible);
  if (!asked.length) return [];
  const pick = (list: unknown): Amenity[] =>
    asked.flatMap(([amenity, limit]) => {
      const item = itemsIn(list).find((one) => one.amenity === amenity);
      const icon = textOf(item?.icon_url);
      if (!item || !icon) return [];
      const { display_name: name, type } = item;
      return [{ ...item, amenity, limit, icon_url: icon, display_name: textOf(name), type: textOf(type) }];
    });
  return [
    { title: 'Flat Furnishings', key: 'flat_furnishings', data: pick(config.flat) },
    { title: 'Society Amenities', key: 'society_amenities', data: pick(config.society) },
  ];
};
