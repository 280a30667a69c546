import { useRef, useState } from 'react';
import { StyleSheet, View, type PointerEvent, type ViewStyle } from 'react-native';
import type { MapAreaProps } from './mapTypes';

interface Place {
  x: number;
  y: number;
}

const UNMOVED: Place = { x: 0, y: 0 };
/** From one street to the next, in points. */
const BLOCK = 96;

const streets = ({ x, y }: Place): ViewStyle =>
  ({
    backgroundImage: [
      'linear-gradient(90deg, #ffffff 10px, transparent 10px)',
      'linear-gradient(#ffffff 10px, transparent 10px)',
      'linear-gradient(90deg, #d5e8cf 96px, transparent 96px)',
    ].join(', '),
    backgroundSize: `${BLOCK}px ${BLOCK}px, ${BLOCK}px ${BLOCK}px, ${3 * BLOCK}px ${3 * BLOCK}px`,
    backgroundPosition: `${x}px ${y}px`,
    // The finger moves the map, not the page.
    touchAction: 'none',
    userSelect: 'none',
  }) as ViewStyle;

const placeOf = ({ nativeEvent: { clientX: x, clientY: y } }: PointerEvent): Place => ({ x, y });

/** Streets that lead nowhere: a browser hasn’t got the host’s map. Each point lies where it should, though. */
export const MapArea = ({ region, onRegionChange, name, style, testID }: MapAreaProps) => {
  const heldAt = useRef<Place>(undefined);
  const [moved, setMoved] = useState(UNMOVED);
  const [size, setSize] = useState({ width: 1, height: 1 });
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;

  const follow = (event: PointerEvent): void => {
    const from = heldAt.current;
    const { x, y } = placeOf(event);
    if (from) setMoved({ x: x - from.x, y: y - from.y });
  };
  const release = (): void => {
    heldAt.current = undefined;
    if (moved.x === 0 && moved.y === 0) return;
    setMoved(UNMOVED);
    onRegionChange({
      ...region,
      latitude: latitude + (moved.y / size.height) * latitudeDelta,
      longitude: longitude - (moved.x / size.width) * longitudeDelta,
    });
  };
  const ground = {
    x: moved.x - (longitude / longitudeDelta) * size.width,
    y: moved.y + (latitude / latitudeDelta) * size.height,
  };
  return (
    <View
      aria-label={name}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onPointerDown={(event) => {
        // Else the browser selects the texts around it.
        event.preventDefault();
        heldAt.current = placeOf(event);
      }}
      onPointerLeave={release}
      onPointerMove={follow}
      onPointerUp={release}
      role="img"
      style={[styles.map, style, streets(ground)]}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ map: { overflow: 'hidden', backgroundColor: '#ebe9e4' } });
