/*
 * Shows a notice titled with the current route's name, so one component can stand in for many
 * routes.
 */
import { useRoute } from '@react-navigation/native';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';

/** Stands where a page will be. */
export const ComingScreen = () => {
  const { name } = useRoute();
  return (
    <Screen title="Coming soon">
      <Notice text="This page isn’t there yet." title={name} />
    </Screen>
  );
};
