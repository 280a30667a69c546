/*
 * Shows a placeholder for a tab, titled with the label that TAB_LOOKS has for the current route.
 */
import { useRoute } from '@react-navigation/native';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import type { TabRoutes } from '../shellRoutes';
import { TAB_LOOKS } from './TAB_LOOKS';

/** Stands where a tab's first page will be. */
export const ComingTab = () => {
  // The cast holds only if the route is named by a key of TabRoutes; another name has no look, and
  // reading its label would throw.
  const name = useRoute().name as keyof TabRoutes;
  const { label } = TAB_LOOKS[name];
  return (
    <Screen testID={name} title={label}>
      <Notice text="This page isn’t there yet." title={label} />
    </Screen>
  );
};
