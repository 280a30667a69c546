/*
 * Says for each step and form type which fields are checked, what each is worth and which message
 * it gives. checkStep picks a set of rules from FORM_CONFIGS by the step's form type and runs it
 * with a FormContext, through which a rule can look at other fields, other steps and the loaded
 * limits. Where two fields exclude each other, the one not asked for counts as right without
 * points. The points of the complete forms come to 20, 50 and 30 for the three steps, 100
 * together, so a changed score has to be balanced within its form.
 */
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { validateBuiltUpArea, validatePlotArea } from './areas';
import { depositError, isRentValid, plainNumber } from './rentRules';
import type { BhkOption, FinalPayload } from './UploadForm';
import type { UploadScreen } from './UPLOAD_PROPERTY_SCREENS';
import { uploadPropertyConstants as TEXTS } from './uploadPropertyConstants';
import { SERVICES, TYPED_DEPOSIT, unitLabel } from './uploadPropertyOptions';
import type { FieldRule, FieldRules } from './validateByConfig';

/** What a rule may look at beside its own field. */
export interface FormContext {
  answers: FinalPayload;
  /** Those that the type of property can have. */
  bhks: readonly BhkOption[];
  bhkLimits: AnswerFields;
  /** The project has kinds of flat to choose from. */
  hasConfigs: boolean;
  isPlotUnlimited: boolean;
}

type Rule = FieldRule<FormContext>;
type Rules = FieldRules<FormContext>;

const RIGHT = { isValid: true, error: '' };
/**
 * For a field that does not apply: it must not block the step, yet it is flagged to earn no
 * points, since the field asked for in its place earns them.
 */
const UNASKED = { ...RIGHT, disableScoreAddition: true };
const wrong = (error: string) => ({ isValid: false, error });

const rule = (
  score: number,
  error: string,
  isRight: (value: unknown, context: FormContext) => boolean,
): Rule => ({
  score,
  error,
  validate: (value, text, context) => (isRight(value, context) ? RIGHT : wrong(text)),
});

/**
 * Null, 0 and false pass as filled; only undefined and the empty string are missing.
 */
const filled = (score: number, error: string): Rule =>
  rule(score, error, (value) => value !== undefined && value !== '');

/**
 * For answers that are objects, such as a city or locality. A name made of spaces counts as
 * missing.
 */
const named = (score: number, error: string): Rule =>
  rule(score, error, (value) => textOf(fieldsOf(value).name).trim() !== '');

/**
 * Looks at the category as well, so a service from the other category's list is wrong even though
 * something is chosen. A category still blank is treated as residential.
 */
const service = (score: number): Rule =>
  rule(score, TEXTS.CHOOSE_SERVICE, (value, { answers }) =>
    SERVICES[answers.BASIC_DETAILS.property_category === 'commercial' ? 'commercial' : 'residential'].some(
      ({ key }) => key === value,
    ),
  );

/**
 * Worth 20 points, as is the commercial form, which gives 5 of the city's 10 to the property type.
 */
const RESIDENTIAL: Rules = {
  property_category: filled(5, TEXTS.CHOOSE_CATEGORY),
  looking_to: service(5),
  search_city: named(10, TEXTS.CHOOSE_CITY),
};

/** By category. Until there is one, all is missing. */
export const BASIC_DETAILS_FORMS_CONFIG: Readonly<Record<string, Rules>> = {
  '': RESIDENTIAL,
  residential: RESIDENTIAL,
  commercial: {
    property_category: filled(5, TEXTS.CHOOSE_CATEGORY),
    looking_to: service(5),
    search_city: named(5, TEXTS.CHOOSE_CITY),
    property_type: filled(5, TEXTS.CHOOSE_PROPERTY_TYPE),
  },
};

const areaText = (min: number, max: number, unit: number): string =>
  `Enter an area from ${numberWithCommas(min)} to ${numberWithCommas(max)} ${unitLabel(unit)}`;

/** A project’s kind of flat says its size. */
const isConfigAsked = ({ hasConfigs, answers }: FormContext): boolean =>
  hasConfigs && !answers.PROPERTY_DETAILS.other_selected;

/**
 * Exactly one of project_config and built_up_area is asked for, depending on isConfigAsked, so
 * either way these rules are worth 20 points. The rooms are looked up in the list already narrowed
 * to the property type, which means a change of type can make an earlier choice wrong.
 */
const HOME: Rules = {
  bhk: rule(5, TEXTS.CHOOSE_BHK, (value, { bhks }) => bhks.some(({ key }) => key === value)),
  project_config: {
    score: 10,
    error: TEXTS.CHOOSE_CONFIG,
    validate: (value, error, context) => {
      if (!isConfigAsked(context)) return UNASKED;
      return value ? RIGHT : wrong(error);
    },
  },
  built_up_area: {
    score: 10,
    error: 'Enter the area, in digits only',
    validate: (value, error, context) => {
      if (isConfigAsked(context)) return UNASKED;
      const { bhk, area_unit: unit, property_type: type } = context.answers.PROPERTY_DETAILS;
      const area = plainNumber(value);
      // Stops both unreadable input and 0 here, so the range message below is kept for real
      // numbers.
      if (!area) return wrong(error);
      const { isValid, areaRange } = validateBuiltUpArea(
        area,
        bhk,
        unit,
        type,
        context.bhks,
        context.bhkLimits,
      );
      if (isValid) return RIGHT;
      // The range is empty when bhk is missing, and then both values are undefined.
      const [min, max] = areaRange;
      // Without the number of rooms nobody can say how large it may be.
      return wrong(min === undefined || max === undefined ? TEXTS.CHOOSE_BHK : areaText(min, max, unit));
    },
  },
  furnished_type: filled(5, TEXTS.CHOOSE_FURNISHING),
};

/**
 * A side may stay empty, and it earns nothing, but once typed it must be a number above 0.
 */
const side: Rule = rule(
  0,
  'Enter a length, in digits only',
  (value) => value === '' || plainNumber(value) > 0,
);

/**
 * The blank form asks for the type alone, which decides what else is needed. A flat splits 20
 * points between building and locality, while a house and land give all 20 to the locality, so
 * each comes to 50.
 */
const DETAILS_FORMS_CONFIG: Readonly<Record<string, Rules>> = {
  '': { property_type: filled(10, TEXTS.CHOOSE_PROPERTY_TYPE) },
  flat: {
    property_type: filled(10, TEXTS.CHOOSE_PROPERTY_TYPE),
    building_name: filled(10, TEXTS.CHOOSE_BUILDING),
    locality: named(10, TEXTS.CHOOSE_LOCALITY),
    ...HOME,
  },
  house: {
    property_type: filled(10, TEXTS.CHOOSE_PROPERTY_TYPE),
    locality: named(20, TEXTS.CHOOSE_LOCALITY),
    ...HOME,
  },
  land: {
    property_type: filled(10, TEXTS.CHOOSE_PROPERTY_TYPE),
    locality: named(20, TEXTS.CHOOSE_LOCALITY),
    plot_area: {
      score: 20,
      error: '',
      // The message depends on the unit and limits, so it is built here and the rule's own `error`
      // stays blank. An empty or unreadable side becomes 0, which turns off the comparison with
      // the sides; the rule of that side reports bad input itself.
      validate: (value, _error, { answers, isPlotUnlimited }) => {
        const { area_unit: unit, plot_length: length, plot_width: width } = answers.PROPERTY_DETAILS;
        return validatePlotArea(
          plainNumber(value),
          plainNumber(length) || 0,
          plainNumber(width) || 0,
          unit,
          isPlotUnlimited,
          (min, max) => ({
            errorType1: areaText(min, max, unit),
            errorType2: `Enter an area of at least ${numberWithCommas(min)} ${unitLabel(unit)}`,
          }),
        );
      },
    },
    plot_length: side,
    plot_width: side,
  },
};

const price = rule(15, TEXTS.ENTER_PRICE, (value) => plainNumber(value) > 0);

/**
 * There is no blank form here, so checkStep returns the slice untouched until a form type is
 * known. Each form is worth 30 points.
 */
const PRICE_FORMS_CONFIG: Readonly<Record<string, Rules>> = {
  rent: {
    monthly_rent_input: rule(10, TEXTS.RENT_ERROR, isRentValid),
    security_deposit_select: {
      score: 10,
      error: TEXTS.PLS_SELECT_VALID_SECURITY_DEPOSIT,
      validate: (value, error) => {
        // This choice hands the question, and its 10 points, over to security_deposit_input.
        if (value === TYPED_DEPOSIT) return UNASKED;
        return typeof value === 'number' ? RIGHT : wrong(error);
      },
    },
    security_deposit_input: {
      score: 10,
      error: '',
      validate: (value, _error, { answers }) => {
        const { security_deposit_select: months, monthly_rent_input: rent } = answers.PRICE_DETAILS;
        // The mirror of the rule above: unless the deposit is typed, whatever is left in this
        // field is ignored. A typed one is measured against the rent, so for a rent of 10000 it
        // may be 3333 to 150000, and a new rent can make the same deposit wrong.
        if (months !== TYPED_DEPOSIT) return UNASKED;
        const error = depositError(value, rent);
        return error ? wrong(error) : RIGHT;
      },
    },
    available_from: filled(10, TEXTS.PLS_ENTER_DATE),
  },
  buy: {
    cost_input: price,
    construction_status: filled(5, TEXTS.CHOOSE_STATUS),
    construction_date: filled(10, TEXTS.PLS_ENTER_DATE),
  },
  land: {
    plot_price: price,
    possession_status: filled(5, TEXTS.CHOOSE_STATUS),
    possession_date: filled(10, TEXTS.PLS_ENTER_DATE),
  },
};

/** What each step checks, by its form type. */
export const FORM_CONFIGS: Readonly<Record<UploadScreen, Readonly<Record<string, Rules>>>> = {
  BASIC_DETAILS: BASIC_DETAILS_FORMS_CONFIG,
  PROPERTY_DETAILS: DETAILS_FORMS_CONFIG,
  PRICE_DETAILS: PRICE_FORMS_CONFIG,
};
