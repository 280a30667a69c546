import { buildConfig } from '../../platform/buildConfig';

const DEFAULT_CARD = {
  title: 'Need Urgent Cash ?',
  subTitle: "We'll get you loan offers with low interest, instant disbursals & cashback rewards",
  imageUrl: buildConfig.PERSONAL_LOAN_CARD_PICTURE,
  ctaText: 'Submit & Get Cash',
  text: 'Receive offers via WhatsApp & SMS',
};

export type PersonalLoanFormConfig = typeof DEFAULT_CARD;

/** The suite's configuration, by group and then by name. */
type ConfigGroups = Readonly<Record<string, Readonly<Record<string, unknown>> | null | undefined>>;

/** The personal-loan lead card that is configured, or our own until the configuration has come. */
export const getPersonalLoanFormConfig = (groups: ConfigGroups | null | undefined): PersonalLoanFormConfig =>
  (groups?.PERSONAL_LOAN?.PL_LEAD_FORM_CONFIG as PersonalLoanFormConfig | null | undefined) ?? DEFAULT_CARD;
