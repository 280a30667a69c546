import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { parseConfigData, type ReferralConfigRow } from './parseConfigData';

/** What a friend's first payment earns, until the configuration has come. */
export const configDefaultData = () => ({
  /** Rupees that a coin is worth in the wallet. */
  CoinValueV2: 1,
  /** Rupees for each friend … */
  ReferrerCashback: 100,
  /** … and at most. */
  MaxReferrerCashbackValue: 1000,
});

export type ReferralConfig = ReturnType<typeof configDefaultData> & AnswerFields;

export interface ReferralStep extends AnswerFields {
  readonly id: number;
  readonly text: string;
}

export const defaultHowItWorks: readonly ReferralStep[] = [
  { id: 1, text: 'Share your referral code with a friend' },
  { id: 2, text: 'Your friend pays the first rent with it and saves on the fee' },
  { id: 3, text: 'You get cashback once the payment has gone through' },
];

/** Rows without a name say nothing. */
export const readConfigRows = (data: unknown): ReferralConfigRow[] =>
  (Array.isArray(data) ? data : []).map(fieldsOf).flatMap(({ value, valueType, configMapping }) => {
    const { configName, configGroup } = fieldsOf(configMapping);
    return textOf(configName)
      ? {
          value: typeof value === 'boolean' ? value : String(value ?? ''),
          valueType: textOf(valueType),
          configMapping: { configName: textOf(configName), configGroup: textOf(configGroup) },
        }
      : [];
  });

export interface ReadReferralConfig {
  readonly parsedConfig: AnswerFields;
  readonly howItWorks: readonly unknown[];
  /** Friends can be invited. */
  readonly isReferralEnabled: boolean;
}

/** Whatever else it says, or doesn't: nobody loses the invitation by a slip. */
const isSwitchedOff = ({ value, configMapping }: ReferralConfigRow): boolean =>
  configMapping.configName === 'EnableReferral' && String(value) === 'false';

/** What is configured, under its own names. What can't be read leaves what was there. */
export const readReferralConfig = (rows: readonly ReferralConfigRow[]): ReadReferralConfig => {
  const values = rows.map((row) => [row.configMapping.configName, Object.values(parseConfigData([row]))[0]]);
  const read: AnswerFields = Object.fromEntries(values.filter(([, value]) => value !== null));
  const { HowItWorkV2: steps } = read;
  return {
    parsedConfig: { ...configDefaultData(), ...read },
    howItWorks: Array.isArray(steps) ? steps : defaultHowItWorks,
    isReferralEnabled: !rows.some(isSwitchedOff),
  };
};
