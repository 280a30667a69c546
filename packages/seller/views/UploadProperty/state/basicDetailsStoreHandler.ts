import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { answer } from './checkSteps';
import type { BasicDetails } from './UploadForm';
import { SERVICES } from './uploadPropertyOptions';
import {
  EMPTY_LATER_STEPS,
  LATER_ANSWERS,
  UNSEEN_LATER_STEPS,
  type UploadPropertyState as Slice,
} from './UploadPropertyState';

type Field = keyof BasicDetails;

/** A city is the same also when more is known of it. */
const isSame = (field: Field, old: unknown, next: unknown): boolean =>
  field === 'search_city' ? fieldsOf(old).uuid === fieldsOf(next).uuid : (old || '') === (next || '');

/** What can’t be done with a property of the other category goes. */
const serviceIn = (category: string, service: string): string => {
  const { commercial, residential } = SERVICES;
  const services = category === SELLER_CONSTANTS.COMMERCIAL_LC ? commercial : residential;
  return services.some(({ key }) => key === service) ? service : '';
};

const answersOf = <Name extends Field>(
  { looking_to: service }: BasicDetails,
  field: Name,
  value: BasicDetails[Name],
): Partial<BasicDetails> => {
  if (field !== 'property_category') return { [field]: value };
  const category = String(value);
  const left = serviceIn(category, service);
  return { property_category: category, ...(left !== service && { looking_to: left }) };
};

/** An answer of the first step. What the later ones tell was told of another property, and goes. */
export const basicDetailsStoreHandler = <Name extends Field>(
  slice: Slice,
  field: Name,
  value: BasicDetails[Name],
): Slice => {
  const { BASIC_DETAILS: known } = slice.finalPayload;
  if (isSame(field, known[field], value)) return slice;
  const { phoneNumber } = slice.extraData;
  const answers = answersOf(known, field, value);
  const { looking_to: error, ...errors } = slice.errors.BASIC_DETAILS;
  return answer(
    {
      ...slice,
      ...LATER_ANSWERS,
      extraData: { phoneNumber },
      finalPayload: { BASIC_DETAILS: known, ...EMPTY_LATER_STEPS },
      errors: {
        // A service that went with its category is missed only when somebody goes on.
        BASIC_DETAILS:
          answers.looking_to === '' || error === undefined ? errors : { ...errors, looking_to: error },
        ...UNSEEN_LATER_STEPS,
      },
      score: { ...slice.score, propertyDetails: 0, priceDetails: 0 },
    },
    'BASIC_DETAILS',
    answers,
  );
};
