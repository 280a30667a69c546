import type { StackNavigationProp } from '@react-navigation/stack';
import type { Dispatch } from 'redux';
import type { SuiteRoutes } from './SuiteRoutes';

export interface ServiceClickOptions {
  navigation?: Pick<StackNavigationProp<SuiteRoutes>, 'navigate'>;
  /** For services that start from a clean state. */
  dispatch?: Dispatch;
  fromProfile?: boolean;
  /** Where the click came from, for analytics. */
  source?: string;
}

/** What a capability brings for its services: their ids in `veltoHooksConfig`, and how each is opened. */
export type ServiceOpeners = readonly (readonly [id: number, open: (options: ServiceClickOptions) => void])[];
