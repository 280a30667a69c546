import { FORM_CONFIGS, type FormContext } from './formConfigs';
import { formTypesOf } from './propertyForms';
import type { BhkConfigs, BhkOption, FinalPayload, Score } from './UploadForm';
import type { UploadPropertyState as Slice } from './UploadPropertyState';
import { UPLOAD_PROPERTY_SEQUENCE, type UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import { improvedValidateByConfig } from './validateByConfig';

const SCORES = {
  BASIC_DETAILS: 'basicInformation',
  PROPERTY_DETAILS: 'propertyDetails',
  PRICE_DETAILS: 'priceDetails',
} as const satisfies Record<UploadScreen, keyof Score>;

/** Those that the chosen type of property can have. */
export const bhksFor = ({ bhks, finalPayload }: Slice): readonly BhkOption[] => {
  const { property_type: type } = finalPayload.PROPERTY_DETAILS;
  return bhks.filter(({ property_type_ids: types }) => !type || (types?.includes(type) ?? true));
};

/** The kinds of flat of the chosen project, by the number of rooms. */
export const configsOfBuilding = ({ flowConstantData, finalPayload }: Slice): readonly BhkConfigs[] => {
  const { uuid } = finalPayload.PROPERTY_DETAILS.building_or_project_society ?? {};
  return Object.values(flowConstantData.project_config[uuid ?? ''] ?? {});
};

const contextOf = (slice: Slice): FormContext => ({
  answers: slice.finalPayload,
  bhks: bhksFor(slice),
  bhkLimits: slice.bhksValidationConfig,
  hasConfigs: configsOfBuilding(slice).length > 0,
  isPlotUnlimited: slice.flowConstantData.disableMaxAreaPlotFlag,
});

/**
 * Looks at a step anew. Errors show at the fields that somebody has told or left out: at `marked` ones, and where one
 * was looked for before, for the answer of one field can put another right.
 */
export const checkStep = (slice: Slice, screen: UploadScreen, marked: readonly string[] | 'all'): Slice => {
  const rules = FORM_CONFIGS[screen][slice.formTypes[screen]];
  if (!rules) return slice;
  const { errors, isValid, score } = improvedValidateByConfig(
    slice.finalPayload[screen],
    rules,
    contextOf(slice),
  );
  const isMarked = (field: string): boolean =>
    marked === 'all' || marked.includes(field) || field in slice.errors[screen];
  const shown = Object.fromEntries(Object.entries(errors).filter(([field]) => isMarked(field)));
  return {
    ...slice,
    errors: { ...slice.errors, [screen]: { ...shown, validated: isValid } },
    score: { ...slice.score, [SCORES[screen]]: score },
  };
};

/** An answer of one step can change what the next ones ask for. */
export const answer = <Screen extends UploadScreen>(
  slice: Slice,
  screen: Screen,
  answers: Partial<FinalPayload[Screen]>,
): Slice => {
  // What the form empties by itself is nobody's mistake.
  const told = Object.entries(answers).flatMap(([field, value]) => (value ? [field] : []));
  const finalPayload = { ...slice.finalPayload, [screen]: { ...slice.finalPayload[screen], ...answers } };
  const changed = { ...slice, finalPayload, formTypes: formTypesOf(finalPayload) };
  return UPLOAD_PROPERTY_SEQUENCE.slice(UPLOAD_PROPERTY_SEQUENCE.indexOf(screen)).reduce(
    (checked, one) => checkStep(checked, one, one === screen ? told : []),
    changed,
  );
};

/** The same answers, by other lists. */
export const checkAgain = (slice: Slice): Slice =>
  UPLOAD_PROPERTY_SEQUENCE.reduce((checked, screen) => checkStep(checked, screen, []), slice);
