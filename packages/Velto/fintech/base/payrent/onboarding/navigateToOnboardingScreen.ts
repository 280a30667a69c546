import { updateOnboardingIndex } from '../state/POCActions';

/** The steps of a newcomer's first payment. */
export type OnboardingRoute =
  'AMOUNT_SCREEN' | 'UPI_SCREEN' | 'LOGIN_SCREEN' | 'NAME_SCREEN' | 'SUMMARY_SCREEN';

const LOGIN_STEP = 3;

const routesTo = (step: number, isLoggedIn: boolean): OnboardingRoute[] => {
  if (step === 1) return ['AMOUNT_SCREEN'];
  if (step === 2) return ['AMOUNT_SCREEN', 'UPI_SCREEN'];
  if (step >= LOGIN_STEP && !isLoggedIn) return ['AMOUNT_SCREEN', 'UPI_SCREEN', 'LOGIN_SCREEN'];
  if (step === LOGIN_STEP) return ['AMOUNT_SCREEN', 'UPI_SCREEN', 'NAME_SCREEN'];
  return ['AMOUNT_SCREEN', 'UPI_SCREEN', 'NAME_SCREEN', 'SUMMARY_SCREEN'];
};

/** Opens the steps up to this one, so that going back leads through them. Who has still to log in goes on from there. */
export const navigateToOnboardingScreen = (
  step: number,
  isLoggedIn: boolean,
  navigation: { navigate(route: OnboardingRoute): void },
  dispatch: (action: ReturnType<typeof updateOnboardingIndex>) => unknown,
): void => {
  if (step > LOGIN_STEP && !isLoggedIn) dispatch(updateOnboardingIndex(LOGIN_STEP));
  for (const route of routesTo(step, isLoggedIn)) navigation.navigate(route);
};
