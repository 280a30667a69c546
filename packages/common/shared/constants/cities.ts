import { buildConfig } from '../../platform/buildConfig';

// A city is known by the uuid of its polygon.
export const DEFAULT_CITY_MUMBAI_UUID = 'a0fd32816f73961748cf';
export const BENGALURU_CITY_UUID = 'd94a0854185332e78d1b';
export const GURGAON_CITY_UUID = '526acdc6c33455e9e4e9';
export const NEW_DELHI_CITY_UUID = '11e12081aa78a3375087';
export const HYDERABAD_CITY_UUID = '1cdd81323d5286e9fa47';
export const PUNE_CITY_UUID = 'eec306948307d1a640ac';
export const NOIDA_CITY_UUID = 'e0d06082745ce684f01a';
const NAVI_MUMBAI = '0db7e16e692dd960d6a5';
const THANE = '3bd354ed3b0721e21053';
const CHENNAI = 'ad008522917b9e167c3b';
const AHMEDABAD = '94194ed7fe3a7423e9e5';
const KOLKATA = 'cfd49c20e16ab8f21a81';
const GREATER_NOIDA = '20743b6a80d6f42a660c';
const JAIPUR = '9012656d290ec65ef174';
const LUCKNOW = '241b6641fe4343119982';

/** The largest cities, in the order in which they are offered. */
export const TIER1_CITIES = {
  [NEW_DELHI_CITY_UUID]: 'Delhi',
  [DEFAULT_CITY_MUMBAI_UUID]: 'Mumbai',
  [NAVI_MUMBAI]: 'Navi Mumbai',
  [THANE]: 'Thane',
  [BENGALURU_CITY_UUID]: 'Bengaluru',
  [CHENNAI]: 'Chennai',
  [HYDERABAD_CITY_UUID]: 'Hyderabad',
  [PUNE_CITY_UUID]: 'Pune',
  [AHMEDABAD]: 'Ahmedabad',
  [GURGAON_CITY_UUID]: 'Gurgaon',
  [KOLKATA]: 'Kolkata',
  [NOIDA_CITY_UUID]: 'Noida',
  [GREATER_NOIDA]: 'Greater Noida',
} as const;

/** The cities that a first search offers, in order. */
export const DISCOVERY_FLOW_DEFAULT_CITIES = {
  [BENGALURU_CITY_UUID]: 'Bengaluru',
  [HYDERABAD_CITY_UUID]: 'Hyderabad',
  [DEFAULT_CITY_MUMBAI_UUID]: 'Mumbai',
  [PUNE_CITY_UUID]: 'Pune',
  [CHENNAI]: 'Chennai',
  [NEW_DELHI_CITY_UUID]: 'Delhi',
  [GURGAON_CITY_UUID]: 'Gurgaon',
  [NOIDA_CITY_UUID]: 'Noida',
  [KOLKATA]: 'Kolkata',
  [AHMEDABAD]: 'Ahmedabad',
  [THANE]: 'Thane',
  [NAVI_MUMBAI]: 'Navi Mumbai',
  [JAIPUR]: 'Jaipur',
  [LUCKNOW]: 'Lucknow',
} as const;

/** The city record in use until a city is chosen. Its pictures carry the word "version" in place of a size. */
export const MUMBAI_CITY_OBJECT = {
  city_classification: 1,
  city_uuid: '1ca99c33e3d8b987ccf1',
  name: 'Mumbai',
  url_name: 'mumbai',
  uuid: DEFAULT_CITY_MUMBAI_UUID,
  images: buildConfig.DEFAULT_CITY_PICTURES,
} as const;
