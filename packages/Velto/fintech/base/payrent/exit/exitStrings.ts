import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';

/** The texts for who leaves before paying. */
export const exitStrings = {
  title: 'Leave without paying?',
  text: 'You can come back and pay later.',
  why: 'What keeps you from paying?',
  exit: otherServicesStrings.exit,
  stay: otherServicesStrings.dontExit,
  sendAndExit: 'Send & exit',
} as const;
