import type { LayoutChangeEvent } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';

/** Tells the host how high the content is that it shows over its own screens. */
export const useModalHeightSync =
  () =>
  ({ nativeEvent }: LayoutChangeEvent): void =>
    NewBridgeModule.updateVeltoModalHeight(nativeEvent.layout.height);
