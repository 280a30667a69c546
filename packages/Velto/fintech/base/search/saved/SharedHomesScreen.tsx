/*
 * Shows the homes of a shared link: the route brings the title and the ids, useHomesByIds fetches
 * the homes, and HomeList draws them.
 */
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { HomeList } from './HomeList';
import type { SavedRoutes } from './savedRoutes';
import { useHomesByIds } from './useHomesByIds';

/** Homes that somebody has sent a link to. */
export const SharedHomesScreen = ({ route }: { route: { params: SavedRoutes['sharedHomes'] } }) => {
  // The title is kept out of the ids, because useHomesByIds turns the whole object it gets into
  // its question and sends it on.
  const { title, ...ids } = route.params;
  const { page } = useRoles();
  const { homes, state, reload } = useHomesByIds(ids);
  return (
    <Screen contentStyle={{ backgroundColor: page }} scroll={false} testID="sharedHomesScreen" title={title}>
      <HomeList
        empty={<Notice text="They may have been sold or let." title="These homes are no longer available" />}
        homes={homes}
        onTryAgain={reload}
        source="shared"
        state={state}
        testID="sharedHomes"
      />
    </Screen>
  );
};
