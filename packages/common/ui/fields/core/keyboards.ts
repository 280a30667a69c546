import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import { deviceInfo } from '../../../platform/deviceInfo';
import { DEVICE_BRAND_NAMES } from '../../../shared/constants/device';
import type { FieldType } from './fieldRules';

/** Types that are missing here get the default keyboard. */
export const keyboardTypes: Partial<Record<FieldType, KeyboardTypeOptions>> = {
  otp: 'numeric',
  price: 'numeric',
  age: 'numeric',
  mail: 'email-address',
  tel: 'phone-pad',
  number: 'number-pad',
};

/** The forms outside the suite write a card's expiry with numbers too. */
export const formKeyboardTypes: typeof keyboardTypes = { ...keyboardTypes, cardExpiry: 'number-pad' };

/** What the phone or the browser may fill in. */
export const inputType: Partial<Record<FieldType, TextInputProps['autoComplete']>> = {
  name: 'name',
  mail: 'email',
  tel: 'tel',
  otp: 'one-time-code',
};

interface KeyboardChoice {
  type?: FieldType;
  keyboardType?: KeyboardTypeOptions | '';
  autoCapitalize?: TextInputProps['autoCapitalize'];
}

/** Number keyboards misbehave on phones of this brand. */
const isRedmi = (): boolean => deviceInfo.brand() === DEVICE_BRAND_NAMES.REDMI;

/** The keyboard that opens for a field; absent for the platform's own. */
export const keyboardOf = (
  { type = 'generic', keyboardType, autoCapitalize }: KeyboardChoice,
  byType = keyboardTypes,
): KeyboardTypeOptions | undefined => {
  if (isRedmi()) return 'default';
  if (keyboardType) return keyboardType;
  return autoCapitalize === 'characters' ? undefined : (byType[type] ?? 'default');
};
