import { nativeModule } from './nativeModule';
import type { WatchPosition } from './position';

export interface PositionWatch {
  watch: WatchPosition;
}

export const watchPosition: WatchPosition = (heard, failed) =>
  nativeModule<PositionWatch>('PositionWatch')?.watch(heard, failed) ?? (() => {});
