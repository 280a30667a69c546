import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

type Stack = Pick<NavigationProp<ParamListBase>, 'getState' | 'dispatch'>;

/** Back over all pages of these names, to where the first of them was opened. False when nothing lies beneath it. */
export const leaveAllOf = (names: readonly string[], { getState, dispatch }: Stack): boolean => {
  const { routes } = getState();
  const first = routes.findIndex(({ name }) => names.includes(name));
  if (first < 1) return false;
  dispatch(StackActions.pop(routes.length - first));
  return true;
};
