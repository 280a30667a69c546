import type { StateOf } from '@tavreno/common/frame/state/createBundleStore';
import type { ConfigDataState } from '../../shell/state/configData';
import type { payrentSlices } from './payrentSlices';

/** What the selectors of paying rent read of the suite's state. */
export type PayrentState = StateOf<typeof payrentSlices> & { configData: ConfigDataState };
