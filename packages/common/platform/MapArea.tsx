import { requireNativeComponent, type NativeSyntheticEvent, type ViewProps } from 'react-native';
import type { MapAreaProps, MapRegion } from './mapTypes';

interface NativeProps extends ViewProps {
  region: MapRegion;
  onRegionRest: (event: NativeSyntheticEvent<MapRegion>) => void;
}

const NativeMap = requireNativeComponent<NativeProps>('MapArea');

/** The host’s map. It can be dragged, and lies still while nobody does. */
export const MapArea = ({ name, onRegionChange, ...rest }: MapAreaProps) => (
  <NativeMap
    accessibilityLabel={name}
    onRegionRest={({ nativeEvent }) => {
      const { latitude, longitude, latitudeDelta, longitudeDelta } = nativeEvent;
      onRegionChange({ latitude, longitude, latitudeDelta, longitudeDelta });
    }}
    {...rest}
  />
);
