/*
 * Turns a choice about the property into a new slice: its type, its rooms, a project's kind of
 * flat, or a plot. Each handler prepares the fields outside the payload, such as extraData and
 * plotConfig, and then passes the answers to `answer`, which merges them and checks this step and
 * the later one again. Values taken from an earlier choice are cleared in the same change, so that
 * extraData does not describe a flat or plot that is no longer chosen.
 */
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { answer, configsOfBuilding } from './checkSteps';
import { isLand } from './propertyForms';
import type { ProjectConfig, PropertyTypeOption } from './UploadForm';
import { SQUARE_FEET, SQUARE_METRES, SQUARE_YARDS } from './uploadPropertyOptions';
import type { ExtraData, UploadPropertyState as Slice } from './UploadPropertyState';

/** What a kind of flat tells that nobody is asked for. */
const extraOf = (slice: Slice, config?: ProjectConfig): ExtraData => ({
  phoneNumber: slice.extraData.phoneNumber,
  carpet_area: config?.carpet_area,
  balcony: config?.balcony,
  age_of_property: config?.projectExtraData?.age_of_property,
  rera_id: config?.projectExtraData?.rera_id,
});

type PropertyType = Pick<PropertyTypeOption, 'id' | 'property_category_type_mapping_id'>;

/** Land has nothing of a flat, nor a flat of land. */
export const withPropertyType = (
  slice: Slice,
  { id, property_category_type_mapping_id: mapping }: PropertyType,
): Slice => {
  const { plotConfig, finalPayload } = slice;
  // Moving between two types that are both land, or both not, keeps the chosen configuration and
  // its extra data. The explicit `undefined` below is needed because `answer` merges, and a key
  // left out would keep its old value.
  const isOther = isLand(id) !== isLand(finalPayload.PROPERTY_DETAILS.property_type);
  return answer(
    {
      ...slice,
      ...(isOther && { extraData: extraOf(slice), plotConfig: { ...plotConfig, selectedItem: null } }),
    },
    'PROPERTY_DETAILS',
    {
      property_type: id,
      listing_feature_property_type_mapping_id: mapping,
      ...(isOther && { project_config: undefined }),
    },
  );
};

export const withBhk = (slice: Slice, bhk: number): Slice => {
  // Choosing the same number again must not drop the project configuration already picked for it.
  if (bhk === slice.finalPayload.PROPERTY_DETAILS.bhk) return slice;
  return answer({ ...slice, extraData: extraOf(slice) }, 'PROPERTY_DETAILS', {
    bhk,
    project_config: undefined,
  });
};

export const withProjectConfig = (slice: Slice, config: ProjectConfig): Slice => {
  // The number of rooms comes from the group that lists this configuration. If no group does, the
  // earlier bhk stays.
  const rooms = configsOfBuilding(slice).find(({ projectConfig }) =>
    projectConfig.some(({ id }) => id === config.id),
  );
  return answer({ ...slice, extraData: extraOf(slice, config) }, 'PROPERTY_DETAILS', {
    project_config: config,
    other_selected: false,
    ...(rooms && { bhk: rooms.key }),
  });
};

/**
 * The configuration is cleared whichever way the switch goes, so after switching back one has to
 * be chosen again.
 */
export const withOther = (slice: Slice, other_selected: boolean): Slice =>
  answer({ ...slice, extraData: extraOf(slice) }, 'PROPERTY_DETAILS', {
    other_selected,
    project_config: undefined,
  });

const unitOf = ({ all_display_area_types: types }: ProjectConfig): number => {
  // Only the first area type is read. A "y" in its unit means yards, otherwise an "m" means
  // metres, and anything else, a missing unit included, counts as feet.
  const unit = textOf(types?.[0]?.unit_of_area).toLowerCase();
  if (/y/.test(unit)) return SQUARE_YARDS;
  return /m/.test(unit) ? SQUARE_METRES : SQUARE_FEET;
};

/** A chosen plot says its size. */
export const withPlots = (slice: Slice, plotConfig: Slice['plotConfig']): Slice => {
  const { selectedItem: plot } = plotConfig;
  // Without a chosen plot just the list state changes; the typed area and sides stay.
  if (!plot) return { ...slice, plotConfig };
  // The sides are emptied because the area is checked against them: left at 30 by 40, they would
  // refuse a plot of 5000.
  return answer({ ...slice, plotConfig, extraData: extraOf(slice, plot) }, 'PROPERTY_DETAILS', {
    plot_area: String(plot.recommended_area ?? ''),
    area_unit: unitOf(plot),
    plot_length: '',
    plot_width: '',
  });
};
