/*
 * Builds the plain objects that are posted when a pinning is created or a project is asked for.
 * One builder joins the pinning's dates and contact with the project's selected units and the
 * package, the other takes the broker's form and identity. Neither reads the store, so the epics
 * look up what is needed and hand it in.
 */
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { convertToSquareFeet } from '../../shared/convertToSquareFeet';
import type { NewPinning } from './pinningActions';
import type { PinningProject } from './PinningProject';

/** The broker is whom buyers reach, not somebody of the team. */
export const PRIMARY_CONTACT = 'primary';

export const buildPinningSlotBody = (
  {
    startDate,
    promotedDays,
    pocType,
    subBrokerUuid = '',
    fromRecommendedSection,
  }: Omit<NewPinning, 'onSubmit'>,
  { id, localityUuid, cityUuid, inventoryConfigIdsMap: ids, inventoryConfigs: units }: PinningProject,
  { profileUuid, opportunityId }: { profileUuid: string; opportunityId: number | string },
) => ({
  configDetails: ids.flatMap((unitId) => {
    const unit = units[unitId];
    // An id without a unit and a unit that isn't selected add nothing: with ids a, b and c and
    // only b selected, `configDetails` has one entry.
    if (!unit?.isSelected) return [];
    return {
      apartmentType: unit.apartmentType,
      areaSize: convertToSquareFeet(unit.area, unit.selectedUnit.name),
      price: unit.updatedPrice,
      flatConfigurationId: unit.flatConfigId,
    };
  }),
  startDate,
  promotedDays,
  projectId: id,
  localityUuid,
  cityUuid,
  pocType,
  profileUuid: pocType === PRIMARY_CONTACT ? profileUuid : subBrokerUuid,
  recommendedProject: fromRecommendedSection,
  ...(opportunityId !== '' && { opportunityId }),
});

const NEW_PROJECT_TICKET = 34;

/**
 * Only these names are copied from the form, and `NewProjectForm` is typed by them, so a further
 * field has to be added here to be sent.
 */
const FORM_FIELDS = [
  'projectId',
  'projectName',
  'developerName',
  'city',
  'locality',
  'areaUnit',
  'areaValue',
  'priceValue',
  'projectType',
  'config',
  'areaType',
  'reraId',
  'possessionDate',
  'launchDate',
] as const;

/** What a broker knows of a project that we don’t have. */
export type NewProjectForm = Readonly<Partial<Record<(typeof FORM_FIELDS)[number], string | number>>>;

export const buildProjectRequestBody = (
  form: NewProjectForm,
  sellerProfileUuid: string,
  sellerMobile: string,
) => ({
  npPinningTicketTypeId: NEW_PROJECT_TICKET,
  ...Object.fromEntries(FORM_FIELDS.filter((name) => !isEmpty(form[name])).map((name) => [name, form[name]])),
  sellerProfileUuid,
  sellerMobile,
});
