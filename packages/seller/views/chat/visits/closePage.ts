import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';

type Page = Pick<
  NavigationProp<ParamListBase>,
  'isFocused' | 'getState' | 'dispatch' | 'canGoBack' | 'goBack'
>;

/** Takes a page away that is done. What has opened above it meanwhile stays. */
export const closePage = (navigation: Page, key: string): void => {
  if (navigation.isFocused()) return leaveScreen(navigation);
  const state = navigation.getState();
  if (state?.routes.some((route) => route.key === key))
    navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key });
};
