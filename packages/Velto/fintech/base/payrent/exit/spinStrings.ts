import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';

/** The texts of the wheel that holds who is about to leave. */
export const spinStrings = {
  holdOn: 'Hold On!',
  getAnAssure: 'Get an assured discount by spinning the wheel',
  playNWin: 'Play & Win',
  exit: 'Exit',
  spinAnd: 'Spin & Win discount',
  exitAndLoose: 'Exit & lose instant discount',
  rupeeOff: (amount: number): string => `${SYMBOLS.RUPEE_SYMBOL}${amount} OFF expired`,
  expiresIn: (minutes: number): string => ` OFF expires in ${minutes} Min`,
} as const;

/** Of gradients, from their first stop to the last. */
export const spinColorsArr = {
  confirmationCta: ['#5727D4', '#5150D0', '#5063CE'],
  progress: ['#3c3b3e', '#403e48', '#47435e'],
  spinBg: ['#30274E', '#1B0F0F', '#222222'],
  discountText: ['#ED9F11', '#F6C93D'],
  convFeeText: ['#FFFFFF', '#ABABAB'],
} as const;
