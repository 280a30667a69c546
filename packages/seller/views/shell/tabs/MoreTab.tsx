/*
 * Shows the menu sections and the button to switch to home search as a tab of their own. It also
 * takes up a page that was left in the store as moreTabRoute: once the tab is mounted, the page is
 * cleared there and opened.
 */
import { useEffect } from 'react';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { updateMoreTabRoute } from '../../shared/moreTabRoute';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { MenuSections } from '../drawer/MenuSections';
import { SwitchToHomeSearchButton } from '../drawer/SwitchToHomeSearchButton';
import { TAB_LOOKS } from './TAB_LOOKS';

/** A link has asked for one of its pages. */
const useAskedPage = (): void => {
  const dispatch = useSellerDispatch();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const asked = useSellerSelector(({ moreTabRoute }) => moreTabRoute.moreTab);
  useEffect(() => {
    if (!asked) return;
    // Cleared before moving on, so that coming back to this tab doesn't open the page again, and a
    // later request for the same page is a change that the effect notices.
    dispatch(updateMoreTabRoute({ route: null }));
    navigate(asked);
  }, [asked, dispatch, navigate]);
};

/** For those without a drawer who neither sell nor build for a living. */
export const MoreTab = () => {
  useAskedPage();
  return (
    <Screen testID="moreTab" title={TAB_LOOKS.moreTab.label}>
      <SwitchToHomeSearchButton containerStyle={{ margin: 16 }} />
      <MenuSections sections={['Tools', 'Services', 'Tavreno']} />
    </Screen>
  );
};
