import type { ScreenRows } from '../navigation/ScreenRows';
import { DeveloperMenuScreen, type DeveloperMenuProps } from './DeveloperMenuScreen';
import type { DeveloperRoutes } from './developerRoutes';
import { HostNameScreen } from './HostNameScreen';
import { testersOnly } from './testersOnly';

interface DeveloperMenuOptions<State> extends DeveloperMenuProps<State> {
  /** Whether the form for the web site says in a toast that it has stored it. */
  confirmsHostName?: boolean;
}

/** The test menu of a bundle. */
export const createDeveloperScreens = <State,>({
  confirmsHostName = false,
  ...menu
}: DeveloperMenuOptions<State>): ScreenRows<DeveloperRoutes> => {
  const Menu = () => <DeveloperMenuScreen {...menu} />;
  const HostName = () => <HostNameScreen confirms={confirmsHostName} />;
  return testersOnly({
    DEVELOPER_MENU: { getComponent: () => Menu },
    DEV_MENU_URL_CHANGE: { getComponent: () => HostName },
  });
};
