/*
 * Turns the answers of the upload form into the nested record that describes a listing. Small
 * builders read the state and return flat fields, whose keys are paths such as
 * `flat_details.plot_area`. Each screen's form type picks its builders, and their results are
 * merged in the order of the screens, so what comes later wins. Fixed fields are laid on top,
 * undefined ones are dropped, and valueSetter then unfolds the paths into objects and lists.
 * Beside this stand a check of the finished record and a smaller record for a cost estimate, which
 * is written out flat from the same answers.
 */
import { getCampaignDetails } from '@tavreno/common/frame/network/campaign';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { plainNumber } from '../state/rentRules';
import type { PriceDetails } from '../state/UploadForm';
import { TYPED_DEPOSIT } from '../state/uploadPropertyOptions';
import { getTotalScore, isPropertyCreationUnderThreshold } from '../state/uploadPropertySelectors';
import type { UploadPropertyState as Slice } from '../state/UploadPropertyState';
import { UPLOAD_PROPERTY_SEQUENCE, type UploadScreen } from '../state/UPLOAD_PROPERTY_SCREENS';
import { sliceOf } from '../state/uploadSlice';
import type { FlatFields } from './FlatFields';
import { setLocationFields } from './setLocationFields';
import { valueSetter } from './valueSetter';

/**
 * An undefined value is allowed here and means that the field is left out in the end. It still
 * replaces an earlier value under the same key when the builders are merged.
 */
type Builder = (slice: Slice, state: SellerState) => FlatFields;

const OWN = 'user_flats[0]';
const OWN_DETAILS = `${OWN}.user_flat_details`;
const { SERVICE_BUY } = SELLER_CONSTANTS;

/**
 * Both NaN and 0 are falsy, so an amount of 0 is left out and not sent as a number.
 */
const amount = (typed: string): number | undefined => plainNumber(typed) || undefined;

/**
 * Whatever isn’t SERVICE_BUY counts as rent, so exactly one of the two flags is true. The uuid of
 * the city set here can be taken back later by the location builder, when the locality was only
 * typed.
 */
const offer: Builder = ({ finalPayload: { BASIC_DETAILS } }) => ({
  property_category: BASIC_DETAILS.property_category,
  service: BASIC_DETAILS.looking_to,
  [`${OWN}.is_buy`]: BASIC_DETAILS.looking_to === SERVICE_BUY,
  [`${OWN}.is_rent`]: BASIC_DETAILS.looking_to !== SERVICE_BUY,
  region_bounding_box_uuid: BASIC_DETAILS.search_city?.uuid,
});

const propertyType: Builder = ({ finalPayload: { PROPERTY_DETAILS: details } }) => ({
  property_type_id: details.property_type,
  listing_feature_property_type_mapping_id: details.listing_feature_property_type_mapping_id,
});

const rooms: Builder = ({ finalPayload: { PROPERTY_DETAILS: details }, selectedAmenities }) => ({
  apartment_type_id: details.bhk,
  'flat_details.furnish_type_id': details.furnished_type,
  'flat_details.built_up_area': amount(details.built_up_area),
  'flat_details.area_unit_id': details.area_unit,
  inventory_amenities: selectedAmenities,
});

/** A project’s kind of flat says its size, in square feet. */
const project_config: Builder = ({ finalPayload: { PROPERTY_DETAILS } }) => {
  // An empty record leaves the typed area and unit of `rooms` as they are. Otherwise the values
  // below replace them, because this builder runs after `rooms`.
  const { project_config: config, other_selected: isOther } = PROPERTY_DETAILS;
  if (isEmpty(config) || isOther) return {};
  return {
    'flat_details.built_up_area': config?.recommended_area,
    'flat_details.area_unit_id': 2,
    total_bathroom_count: config?.bathrooms,
  };
};

/**
 * The unit goes to the same path that `rooms` uses. The two don’t clash, since no form type lists
 * both builders.
 */
const land: Builder = ({ finalPayload: { PROPERTY_DETAILS: details } }) => ({
  'flat_details.plot_area': amount(details.plot_area),
  'flat_details.area_unit_id': details.area_unit,
  'flat_details.plot_length': amount(details.plot_length),
  'flat_details.plot_width': amount(details.plot_width),
});

const location: Builder = (_slice, state) => setLocationFields(state);

/** In rupees. Unknown until it can be told. */
export const depositOf = ({
  security_deposit_select: months,
  security_deposit_input: typed,
  monthly_rent_input: rent,
}: Pick<PriceDetails, 'security_deposit_select' | 'security_deposit_input' | 'monthly_rent_input'>):
  number | undefined => {
  // A typed deposit is taken as it is, and the rent plays no part. Otherwise the choice is a
  // number of months: a rent of 20000 and 2 months make 40000.
  if (months === TYPED_DEPOSIT) return amount(typed);
  // Without a choice the factor is NaN, which makes the product NaN and the deposit undefined.
  const deposit = plainNumber(rent) * (months ?? NaN);
  // The test is for a finite number and not for a truthy one, so a choice of 0 months gives a
  // deposit of 0 that is kept and sent.
  return Number.isFinite(deposit) ? deposit : undefined;
};

const security_deposit_input: Builder = ({ finalPayload: { PRICE_DETAILS } }) => ({
  [`${OWN_DETAILS}.security_deposit`]: depositOf(PRICE_DETAILS),
});

const rent: Builder = ({ finalPayload: { PRICE_DETAILS: price } }) => ({
  [`${OWN_DETAILS}.rent`]: amount(price.monthly_rent_input),
  available_from: price.available_from,
});

const sale: Builder = ({ finalPayload: { PRICE_DETAILS: price } }) => ({
  [`${OWN_DETAILS}.price`]: amount(price.cost_input),
  'flat_details.construction_status': price.construction_status,
  'flat_details.possession_date': price.construction_date,
});

const landSale: Builder = ({ finalPayload: { PRICE_DETAILS: price } }) => ({
  [`${OWN_DETAILS}.price`]: amount(price.plot_price),
  'flat_details.possession_status': price.possession_status,
  'flat_details.possession_date': price.possession_date,
});

/**
 * The outer key is the screen and the inner one its form type. Form types are plain strings here,
 * so the compiler doesn’t notice a missing one; the lookup in getStableFinalPayload falls back to
 * no builders.
 */
type Builders = Readonly<Record<UploadScreen, Readonly<Record<string, readonly Builder[]>>>>;

/**
 * The order counts: `project_config` has to follow `rooms`, or the typed area would replace the
 * one of the project.
 */
const HOME = [propertyType, rooms, project_config, location] as const;

/** What each step says of the listing, by its form type. */
const FINAL_PAYLOAD_BUILDERS: Builders = {
  BASIC_DETAILS: { residential: [offer], commercial: [offer] },
  PROPERTY_DETAILS: { flat: HOME, house: HOME, land: [propertyType, land, location] },
  PRICE_DETAILS: { rent: [rent, security_deposit_input], buy: [sale], land: [landSale] },
};

const UTM_FIELDS = [
  'utm_medium',
  'utm_source',
  'utm_campaign',
  'utm_content',
  'gclid',
  'sourcemedium',
] as const;

/** Where the owner came from. */
export const getUtmParams = (): Readonly<Record<string, string>> => {
  // A name without text gives no entry at all, so an owner who came without a campaign gets an
  // empty record.
  const campaign = fieldsOf(getCampaignDetails());
  return Object.fromEntries(
    UTM_FIELDS.flatMap((name) => (textOf(campaign[name]) ? [[name, textOf(campaign[name])]] : [])),
  );
};

const scoreOf = ({ score }: Slice, state: SellerState): AnswerFields => ({
  total_score: getTotalScore(state),
  basic_information: score.basicInformation,
  property_details: score.propertyDetails,
  price_details: score.priceDetails,
});

/** The listing, as it is created. */
export const getStableFinalPayload = (state: SellerState): AnswerFields => {
  const slice = sliceOf(state);
  const { age_of_property: age, carpet_area: carpet, rera_id: rera, balcony } = slice.extraData;
  // The builders run from the first screen to the last, and each spreads its fields over those
  // before. The location builder relies on this: it sets `region_bounding_box_uuid` to undefined
  // to undo what `offer` said on an earlier screen.
  const told = UPLOAD_PROPERTY_SEQUENCE.flatMap(
    (screen) => FINAL_PAYLOAD_BUILDERS[screen][slice.formTypes[screen]] ?? [],
  ).reduce<FlatFields>((fields, build) => ({ ...fields, ...build(slice, state) }), {});
  // What was told comes first, so the fixed fields below win where a key is the same. The extra
  // answers use `||`, which leaves out an empty text or a 0 as well as a missing answer.
  const fields: FlatFields = {
    ...told,
    flat_completeness_score_attributes: scoreOf(slice, state),
    flat_authorities_attributes: [],
    [`${OWN}.profile_uuid`]: UserSelectors.getProfileUuid(state),
    'flat_details.offers_data': [],
    [`${OWN_DETAILS}.pitch`]: '',
    extraEnquiry: isPropertyCreationUnderThreshold(state),
    'flat_details.age_of_property': age || undefined,
    'flat_details.carpet_area': carpet || undefined,
    rera_id: rera || undefined,
    'flat_details.total_balcony_count': balcony || undefined,
    'flat_details.cover_image_url': '',
    'flat_details.images_exist_FE': false,
    'flat_details.show_project_offers': false,
    'flat_details.street_info': '',
    is_self_upload: true,
    profile_type: SELLER_CONSTANTS.OWNER,
    flat_utm: getUtmParams(),
  };
  // Undefined is skipped before valueSetter sees the path, so no empty object is made on the way
  // to it. False, empty texts and empty lists aren’t undefined and stay in the record.
  return Object.entries(fields).reduce<AnswerFields>(
    (flat, [path, value]) => (value === undefined ? flat : valueSetter(flat, path, value)),
    {},
  );
};

/** The last look at what is sent. */
export const validateTheFinalPayload = (flat: AnswerFields, isPlotOrAgricultural: boolean): boolean =>
  Boolean(fieldsOf(flat.flat_completeness_score_attributes).total_score) &&
  Boolean(flat.property_type_id) &&
  (isPlotOrAgricultural || Boolean(fieldsOf(flat.flat_details).furnish_type_id));

/** What decides how much others ask for such a home. */
export const getPayloadForCostEstimation = (state: SellerState): AnswerFields => {
  // The keys are plain names and don’t pass through valueSetter, so undefined answers stay in the
  // record as keys. `updated_at` is taken from the clock, so two calls with the same state needn’t
  // give equal records.
  const { finalPayload } = sliceOf(state);
  const { BASIC_DETAILS: basic, PROPERTY_DETAILS: details } = finalPayload;
  const { project_config: config, building_or_project_society: building } = details;
  return {
    id: -1,
    price: -1,
    updated_at: new Date().toISOString(),
    service_type: basic.looking_to,
    property_type_id: details.property_type,
    apartment_type_id: details.bhk,
    furnish_type_id: details.furnished_type,
    built_up_area: config?.recommended_area ?? amount(details.built_up_area),
    area_unit_id: config ? 2 : details.area_unit,
    locality_uuid: details.locality?.uuid ?? '',
    sub_locality_uuid: details.sublocality?.uuid ?? '',
    is_project: building?.type === 'project',
  };
};
