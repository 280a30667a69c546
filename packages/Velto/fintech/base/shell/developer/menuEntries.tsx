/*
 * Lists the suite's own rows for the developer menu; each row's route has to be a name in
 * SuiteDeveloperRoutes, under which developerScreens registers the screen to open.
 */
import { MenuEntry } from '@tavreno/common/frame/developer/MenuEntry';

const ChangeEndpointEntry = () => <MenuEntry route="DEV_MENU_ENVS" title="Change API's endpoint" />;

const ConfigAndComponentsEntry = () => (
  <>
    <MenuEntry
      route="REMOTE_CONFIG"
      text="Read and change settings and experiments"
      title="Remote configuration"
    />
    <MenuEntry route="GENERAL_COMPONENTS" text="The parts that screens share" title="Generic Components" />
  </>
);

export const menuEntries = [ChangeEndpointEntry, ConfigAndComponentsEntry];
