/*
 * Loads the lists on which the form depends and stores them together. The four requests run side
 * by side; `readLists` turns their answers into one object and throws when there are no types of
 * property or no BHK options. `done` spreads that object over the store, while whoever asked gets
 * only the state from which the owner resumes.
 */
import { AGAIN } from '@tavreno/common/domain/places/placeUrls';
import {
  fieldsOf,
  numberIn,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { forkJoin, map } from 'rxjs';
import { getProfileDetails } from '@tavreno/common/domain/accounts/UserSelectors';
import { parseOwnerConfig } from '../../shared/parseOwnerConfig';
import { saveOwnerSupplyConfigData } from '../../shared/configReducer';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { getResumeState } from '../state/resume';
import type { BhkOption, PropertyTypeOption } from '../state/UploadForm';
import { ALL_ACTIONS, fetchSupInitApis, saveFlowConstData } from '../state/uploadPropertyActions';
import { uploadUrls } from './uploadUrls';

/** The types of property of each category. */
export const getPropertyCategoryTypeMappingsParsedResponse = (
  answer: unknown,
): Readonly<Record<string, readonly PropertyTypeOption[]>> =>
  Object.fromEntries(
    recordsOf(fieldsOf(answer).data).map(({ property_category: category, property_types: types }) => [
      textOf(category),
      recordsOf(types).flatMap(({ id, name, icon_url: icon, property_category_type_mapping_id: mapping }) => {
        // A type needs a name and an id other than 0; one that lacks either is left out without
        // failing the rest. The mapping id may be missing.
        const number = numberIn(id);
        if (!number || !textOf(name)) return [];
        const type = { id: number, pt_name: textOf(name), icon: textOf(icon) };
        return [{ ...type, property_category_type_mapping_id: numberIn(mapping) }];
      }),
    ]),
  );

/**
 * Reads the BHK options and skips those without a key or a label. `property_type_ids` is set only
 * if the answer has a list, whose entries become numbers: `["1", "2"]` gives `[1, 2]`. Anything
 * but a list gives no options, which `readLists` takes as a failure.
 */
const bhksIn = (list: unknown): BhkOption[] =>
  (Array.isArray(list) ? list.map(fieldsOf) : []).flatMap((bhk) => {
    const key = numberIn(bhk.key);
    const types = bhk.property_type_ids;
    if (!key || !textOf(bhk.label)) return [];
    return [
      {
        key,
        label: textOf(bhk.label),
        validationKey: textOf(bhk.validationKey),
        ...(Array.isArray(types) && { property_type_ids: types.map(Number) }),
      },
    ];
  });

interface Lists {
  types: ReturnType<typeof getPropertyCategoryTypeMappingsParsedResponse>;
  mappings: AnswerFields[];
  amenities: AnswerFields;
  config: AnswerFields;
}

/** Throws when one is missing: without it nobody could finish the form. */
const readLists = ([types, mappings, amenities, config]: readonly { response: unknown }[]): Lists => {
  const lists = {
    types: getPropertyCategoryTypeMappingsParsedResponse(types?.response),
    mappings: recordsOf(mappings?.response),
    amenities: fieldsOf(fieldsOf(fieldsOf(amenities?.response).data).response),
    config: parseOwnerConfig(config?.response),
  };
  // One category with one type is enough; other categories may be empty. Mappings and amenities
  // aren’t checked here, as the form has something to offer without them.
  const hasTypes = Object.values(lists.types).some(({ length }) => length);
  if (!hasTypes || !bhksIn(lists.config.bhkPropertyTypeValidationMap).length)
    throw new Error('The form has nothing to offer');
  return lists;
};

/** All that the form offers. Whoever opens it learns where the owner stands. */
export const initApisInSUPFlow = sellerRequest({
  on: fetchSupInitApis,
  retry: AGAIN,
  // Who waits for them asks again themselves.
  resumes: false,
  // `forkJoin` gives its answers once, when all four are there, and in this order, on which
  // `readLists` relies. If one request fails, the whole fails and nothing is stored. The resume
  // state is taken from the state that the request was given, from before the lists were saved.
  request: (_action, state, { ajax }) =>
    forkJoin([
      ajax.get(uploadUrls.propertyTypes()),
      ajax.get(uploadUrls.featureMappings()),
      ajax.get(uploadUrls.amenities()),
      ajax.get(uploadUrls.ownerConfig()),
    ]).pipe(map((answers) => ({ response: { lists: readLists(answers), resume: getResumeState(state) } }))),
  // Only this part reaches whoever asked; `done` gets the lists as well.
  answer: ({ resume }) => resume,
  // `setFlowStartState` stands at the end, behind the actions that store the lists.
  done: ({ lists: { types, mappings, amenities, config } }, _action, state) => [
    saveOwnerSupplyConfigData(config),
    ALL_ACTIONS.setBuildUpAreaData({
      bhksValidationConfig: fieldsOf(config.bhkPropertyTypeAreaRelation),
      bhks: bhksIn(config.bhkPropertyTypeValidationMap),
    }),
    saveFlowConstData({
      disableMaxAreaPlotFlag: Boolean(getProfileDetails(state)?.disable_area_limit_check),
    }),
    ALL_ACTIONS.saveUploadPropertyTypesData(types),
    ALL_ACTIONS.saveSupPropertyTypeFeaturingMapping(mappings),
    ALL_ACTIONS.saveAmenitiesConfigData(amenities),
    ALL_ACTIONS.setFlowStartState({ isFlowStarted: true }),
  ],
});
