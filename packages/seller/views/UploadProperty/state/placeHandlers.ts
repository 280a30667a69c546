import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { answer } from './checkSteps';
import type { PlaceRecord, PropertyDetails } from './UploadForm';
import type { ChosenBuilding, LocalityInfo } from './uploadPropertyActions';
import { SQUARE_FEET } from './uploadPropertyOptions';
import { LATER_ANSWERS, type UploadPropertyState as Slice } from './UploadPropertyState';

/** The building is known, and the locality came with it. */
export const isLocalityOfBuilding = ({
  building_or_project_society: building,
  locality,
}: PropertyDetails): boolean => Boolean(building?.boundingBox) && building?.boundingBox === locality?.uuid;

const NOWHERE = {
  locality: undefined,
  sublocality: undefined,
  onlylocality: undefined,
  maplocality: undefined,
  polygon: [],
  locality_views: null,
} as const satisfies Partial<PropertyDetails>;

const { landmarks, searchLandmark, selectedLandmark, location_visibility_scale, is_pin_moved } =
  LATER_ANSWERS;
const UNMARKED = { landmarks, searchLandmark, selectedLandmark, location_visibility_scale, is_pin_moved };

/** Was that of a plot of the old project. */
const NO_SIZE = {
  plot_area: '',
  area_unit: SQUARE_FEET,
  plot_length: '',
  plot_width: '',
} as const satisfies Partial<PropertyDetails>;

/** What the old building told of the home. */
const forgetBuilding = ({ finalPayload, flowConstantData, extraData, ...slice }: Slice): Partial<Slice> => ({
  plotConfig: LATER_ANSWERS.plotConfig,
  extraData: { phoneNumber: extraData.phoneNumber },
  // Who comes back to a project is told anew what it has.
  flowConstantData: { ...flowConstantData, project_config: {} },
  selectedAmenities:
    finalPayload.PROPERTY_DETAILS.building_or_project_society?.type === 'project'
      ? LATER_ANSWERS.selectedAmenities
      : slice.selectedAmenities,
});

/** Another building has other flats, and may stand elsewhere. */
export const withBuilding = (
  slice: Slice,
  { building, building_name: name, show_project_offers = [] }: ChosenBuilding,
): Slice => {
  const details = slice.finalPayload.PROPERTY_DETAILS;
  const isNew = !building.uuid || building.uuid !== details.building_or_project_society?.uuid;
  const isTyped = !building.uuid && textOf(name) !== '';
  return answer(
    {
      ...slice,
      awaitedBuilding: '',
      ...(isNew && forgetBuilding(slice)),
      // It stands where it stands, whatever was marked before.
      ...(isNew && building.lon_lat && UNMARKED),
    },
    'PROPERTY_DETAILS',
    {
      building_or_project_society: { ...building, ...(isTyped && { is_user_added: true }) },
      building_name: name,
      show_project_offers,
      ...(isNew && { project_config: undefined, other_selected: false }),
      ...(isNew && slice.plotConfig.selectedItem && NO_SIZE),
      ...(isNew && isLocalityOfBuilding(details) && NOWHERE),
    },
  );
};

const placeOf = (place: PlaceRecord | undefined): PlaceRecord | undefined =>
  isEmpty(place) ? undefined : place;

const localityOf = (place: PlaceRecord | undefined): PlaceRecord | undefined => {
  const found = placeOf(place);
  return found && !found.uuid && found.name ? { ...found, is_user_added: true } : found;
};

/** All that was known of the place is of the old one. */
export const withLocality = (slice: Slice, { locality, sublocality, onlylocality }: LocalityInfo): Slice => {
  const { locality: old } = slice.finalPayload.PROPERTY_DETAILS;
  const next = localityOf(locality);
  const isSame = Boolean(next) && next?.uuid === old?.uuid && next?.name === old?.name;
  return answer({ ...slice, ...(!isSame && UNMARKED) }, 'PROPERTY_DETAILS', {
    ...NOWHERE,
    locality: next,
    sublocality: placeOf(sublocality),
    onlylocality: placeOf(onlylocality),
  });
};
