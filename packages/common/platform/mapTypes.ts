import type { StyleProp, ViewStyle } from 'react-native';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** The middle of what a map shows, and how many degrees it shows from edge to edge. */
export interface MapRegion extends MapPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapAreaProps {
  region: MapRegion;
  /** The person has moved it, and it rests. */
  onRegionChange: (region: MapRegion) => void;
  /** Its name, for screen readers. */
  name: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
