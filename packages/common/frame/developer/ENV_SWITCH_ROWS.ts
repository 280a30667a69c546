/**
 * Holds the fixed texts of the environment switches: labels, the permitted keys, and for each key
 * a row with a title and lines that explain it. The rows take their key type from ENV_SWITCH_KEYS,
 * so a row with an unknown key does not compile. Nothing here reads or changes a setting.
 */
export const ENV_SWITCH_LABELS = {
  NETWORK: 'Enable Network Logger',
  GAMMA_SERVICE: 'Enable Main Gamma Service ',
  SUPPLY_GAMMA: 'Enable Supply Gamma Service ',
  OWNER_GAMMA: 'Enable Owner Gamma Service ',
  CHANGE_WEB: 'Change Web URL',
} as const;

/**
 * Each name equals its own value, so keyof gives the same union as the values would. Rename both
 * sides together, or the two unions part.
 */
export const ENV_SWITCH_KEYS = {
  veltoEdvert: 'veltoEdvert',
  veltoGamma: 'veltoGamma',
  demandGamma: 'demandGamma',
  supplyGamma: 'supplyGamma',
  ownerGamma: 'ownerGamma',
  npsGamma: 'npsGamma',
} as const;

export interface EnvSwitchRow {
  /**
   * The type rejects a misspelt key, but not a key that has no row or has two: the compiler does
   * not count the rows.
   */
  key: keyof typeof ENV_SWITCH_KEYS;
  title: string;
  /** Which services it moves, and where to. It only tells: `serviceHosts` does it. */
  subtitle: readonly string[];
}

/**
 * The braces in {service} stand in ordinary quotes, so they are shown literally and nothing fills
 * them in. When a host rule changes, these lines have to be changed by hand.
 */
export const ENV_SWITCH_ROWS: readonly EnvSwitchRow[] = [
  {
    key: 'veltoEdvert',
    title: 'Advert-Velto Service',
    subtitle: ['Change Endpoint "advert" => advert-velto'],
  },
  {
    key: 'veltoGamma',
    title: 'Velto Gamma Service',
    subtitle: ['Change "quistel", "advert" => quistel-velto, advert-velto'],
  },
  {
    key: 'demandGamma',
    title: 'Demand Gamma Service',
    subtitle: [
      'Change "quistel", "advert", "mondrel", "trelvis" => gamma-quistel, gamma-advert',
      'others => {service}-gamma',
    ],
  },
  {
    key: 'supplyGamma',
    title: 'Supply Gamma Service',
    subtitle: [
      'Change "seller", "advert", "gostrin", "flats", "leads", "ap" => {service}-supply',
      '"mondrel", "lookup", "tavreno", "quistel" => gamma-{service}',
      '"bremlot" => gamma-bremlot-supply',
      'others to => {service}-gamma',
    ],
  },
  {
    key: 'ownerGamma',
    title: 'Owner Gamma Service',
    subtitle: [
      'Change "seller", "advert", "gostrin", "trelvis", "flats", "leads", "ap", "newprojects" => {service}-owner',
      'others to => {service}-gamma',
      '"quistel" => gamma-quistor-owner',
      '"lookup" => owner-lookup',
      '"tavreno" => gamma',
      '"mondrel" => gamma-mondrel-owner',
      '"bremlot" => gamma-bremlot-owner',
    ],
  },
  {
    key: 'npsGamma',
    title: 'NPS Gamma Service',
    subtitle: [
      'Change "eventrouter", "notification", "campaign", "supply", "otp" => "{service}-gamma"',
      '"images", "regions", "kalvem", "login", "sms", "meta", "data", "ap", "seo" => "{service}-gamma.internal"',
      '"newprojects", "search", "flats", "leads", "gostrin" => "{service}-nps.internal"',
      '"advert", "trelvis" => "gamma-{service}-nps.internal"',
      '"mondrel", "quistor" => "gamma-{service}.internal"',
      '"callconnect" => "gamma-{service}"',
      '"feedback" => "{service}-k8s-nps-internal"',
    ],
  },
];
